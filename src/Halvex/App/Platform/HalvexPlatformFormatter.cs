using Halvex.EntitySystem;
using Halvex.EntitySystem.Networking;

namespace Halvex;

/// <summary>Registers the types of the entity system, so that they can be found by name. All their operations throw an exception.</summary>
public sealed class HalvexPlatformFormatter : IInitialize
{
    static bool _init;

    public HalvexPlatformFormatter() => Initialize();

    public static void Initialize()
    {
        if (_init) return;
        _init = true;
        var family = new TypeFamily("1bd5b5e9-1493-4964-818c-f19cae008088", "Halvex.HalvexPlatform");
        Name<UserHandler>("a71780c0-e1cd-4228-adbf-848a309432c3");
        Name<Entity>("38bae60c-2792-460f-8433-cc3b7484ac4f");
        ObjectType.RegisterFamily(family);
        ObjectType.RegisterClassType(typeof(HalvexPlatform));

        void Name<T>(string key) => family.RegisterClassType(typeof(T), key, null,
            _ => Refuse(), (_, _) => Refuse(), (_, _, _) => Refuse(), (_, _) => Refuse() != null, (_, _) => Refuse());
    }

    static object? Refuse() => throw new NotImplementedException();
}
