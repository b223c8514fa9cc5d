/*
 * Builds one TypeFamily with the types that scripts can name, then hands it to ObjectType together
 * with EnginePlatform. The constructor and Initialize lead to the same work, which a static flag
 * limits to one run. Each type in the family comes with a fixed key and a set of callbacks, and
 * most of these end in Refuse, which throws.
 */
namespace Halvex.Extensions.Engine;

/// <summary>
/// Registers the stage's types by name, so that scripts can refer to them. Only vectors can be read from data, and none
/// of the types can be written.
/// </summary>
public sealed class EnginePlatformFormatter : IInitialize
{
    /// <summary>
    /// Set before the registration begins, so a further call returns at once, even one made during
    /// the registration.
    /// </summary>
    static bool _init;

    public EnginePlatformFormatter() => Initialize();

    public static void Initialize()
    {
        if (_init) return;
        _init = true;
        var family = new TypeFamily("9bd1c3eb-8086-4585-a25d-337f3e41de3d", "Halvex.Extensions.Engine.EnginePlatform");
        // Unlike the other types, delegates can be compared, through the static object.Equals, and
        // the last callback does nothing instead of throwing.
        family.RegisterClassType(typeof(Action), "3f51bfbc-2835-48be-8456-cd305383a51a", null,
            _ => Refuse(), (_, _) => Refuse(), (_, _, _) => Refuse(), Equals, (_, _) => { });
        Name<SceneObject>("9db491cd-a73b-453c-887d-537780fd23d4");
        family.RegisterClassType(typeof(Vector3), "e0123fd8-a976-4af5-bd82-b6d8c74a54d9", null,
            ReadVector, (_, _) => throw new NotImplementedException("Can not write a struct"), (_, _, _) =>
                Refuse(), (_, _) => Refuse() != null, (_, _) => Refuse());
        Name<Label>("b33349f6-279e-4660-9c90-1cf95ed40a8d");
        Name<Toggle>("a934b3e7-e4cb-4cc7-894d-6a77bdc24b21");
        Name<Button>("4d36bb31-450a-4493-ae66-9312339b6401");
        Name<TextField>("1d29985a-f4bf-42d6-8662-908c075e54f5");
        Name<Image>("7b0c02b9-68fd-4f24-9b1c-3c2bdfa7c043");
        Name<TooltipTrigger>("e230bfa9-c189-44ff-a3bf-02af4045ed28");
        Name<IndexedImage>("fc1cc239-d5d4-475d-855e-0cd4279a69dd");
        Name<LocalizedImage>("4d187370-d81a-4e31-9dd4-07a56d44a42a");
        Name<Slider>("56340f12-b7c8-4ec6-9425-95d2ce9a9ed7");
        Name<Picture>("b2024596-3caa-4687-a6a5-ef163c5c1918");
        Name<DigiImageGroup>("927a02b6-3e14-4e10-be9a-e3482a2cce44");
        Name<ProgressBarComponent>("d2b42c63-afd8-4cec-a833-c6aa4ed778a6");
        // The family is passed on once all its types are in it. EnginePlatform is registered
        // directly, without a key or callbacks.
        ObjectType.RegisterFamily(family);
        ObjectType.RegisterClassType(typeof(EnginePlatform));

        // Comparing with null only turns the call into the bool that the callback must return.
        // Refuse throws before the comparison happens.
        void Name<T>(string key) => family.RegisterClassType(typeof(T), key, null,
            _ => Refuse(), (_, _) => Refuse(), (_, _, _) => Refuse(), (_, _) => Refuse() != null, (_, _) => Refuse());
    }

    /// <summary>
    /// The return type lets the call stand as the body of callbacks with or without a result.
    /// </summary>
    static object? Refuse() => throw new NotImplementedException();

    /// <summary>
    /// Nodes x = 1, y = 2 and z = 3 give the vector (1, 2, 3).
    /// </summary>
    static object ReadVector(IDataReader reader) => new Vector3(
        ObjectType.ReadSingle(reader.Node("x")), ObjectType.ReadSingle(reader.Node("y")), ObjectType.ReadSingle(reader.Node("z")));
}
