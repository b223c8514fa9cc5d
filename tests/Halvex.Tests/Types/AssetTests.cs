/*
 * Checks the registry that maps an asset key and a type to an implementation, and the names given
 * to asset definitions. One key can hold several implementations, told apart by the type asked
 * for. The registry is static, so the test uses a key of its own, "stove".
 */
using Halvex.Tests.Menu;

namespace Halvex.Tests.Types;

public class AssetTests
{
    class Stove;
    sealed class GasStove : Stove;

    [AssetDefinitionType("DStove")]
    sealed class StoveAsset;

    [Fact]
    public void ImplementationsAreFoundByKeyAndBaseType()
    {
        ObjectType.RegisterAssetImplement("stove", typeof(Stove), null);
        ObjectType.RegisterAssetImplement("stove", typeof(GasStove), null);
        Assert.Equal(typeof(Stove), ObjectType.ResolveAssetImplementType("stove", typeof(Stove)));
        // Registration stores the type and creates nothing, so without autoCreate there is no
        // instance yet.
        Assert.Null(ObjectType.GetAssetImplement<GasStove>("stove", autoCreate: false));

        var made = ObjectType.GetAssetImplement<GasStove>("stove", autoCreate: true);
        // The created instance is kept and shared by later calls, whereas CreateAssetImplement
        // returns a separate one.
        Assert.Same(made, ObjectType.GetAssetImplement<GasStove>("stove", autoCreate: false));
        Assert.NotSame(made, ObjectType.CreateAssetImplement<GasStove>("stove"));

        ObjectType.UnregisterAssetImplement("stove", typeof(GasStove));
        Assert.False(ObjectType.ContainsAssetImplement("stove", typeof(GasStove)));
        // A string is no Stove, so the call throws, and the earlier registration of Stove stays
        // intact, as the next line shows.
        Assert.Throws<ArgumentException>(() => ObjectType.RegisterAssetImplement("stove", typeof(Stove), "no stove"));
        Assert.Equal([typeof(Stove)], ObjectType.GetAssetImplements("stove")!.Keys);
    }

    [Fact]
    public void TypesAndFamiliesImplementTheirKeys()
    {
        Assert.Equal(typeof(int), ObjectType.GetAssetImplement<ClassTypeInfo>("Int32", autoCreate: false)!.Type);
        Assert.Equal("*System", ObjectType.GetAssetImplement<TypeFamily>("*System", autoCreate: false)!.Key);
    }

    [Fact]
    public void DefinitionsAreNamedByRegistrationAttributeOrType()
    {
        ObjectType.RegisterAssetDefinition("DGas", typeof(GasStove));
        // Three sources of a name follow: the registration above, the attribute on StoveAsset, and
        // for Dish, which has neither here, the full type name.
        Assert.Equal("*AssetLink|DGas", ObjectType.ResolveAssetDefinition(typeof(GasStove)));
        Assert.Equal("*AssetLink|DStove", ObjectType.ResolveAssetDefinition(typeof(StoveAsset)));
        Assert.Equal("*AssetLink|Halvex.Tests.Menu.Dish", ObjectType.ResolveAssetDefinition(typeof(Dish)));
    }
}
