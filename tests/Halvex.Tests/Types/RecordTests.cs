/*
 * Checks what a record type offers at run time: its registration, access to properties by name,
 * cloning and comparison. The constructor creates the MenuFormatter, which registers the types, so
 * ObjectType can find them in each test.
 */
using Halvex.Tests.Menu;

namespace Halvex.Tests.Types;

/// <summary>Tests everything that the generator creates for a record, apart from the data formats.</summary>
public class RecordTests
{
    public RecordTests() => new MenuFormatter();

    [Fact]
    public void FamilyRegistersItsTypesByNameAndKey()
    {
        var info = ObjectType.GetClassTypeInfo(typeof(Dish))!;

        Assert.Equal("Halvex.Tests.Menu.Dish", info.GetName());
        Assert.Same(info, ObjectType.GetTypeInfo("0b9a3b0e-2f52-4a52-8a3c-0a5f4f9b7a11"));
        // The family is called Menu: the name of its class, MenuFormatter, loses the ending.
        Assert.Equal("Halvex.Tests.Menu.Menu", info.Family!.GetName());
        Assert.Equal(["Recipe"], info.SecretFields);
        Assert.NotNull(ObjectType.GetEnumTypeInfo("Halvex.Tests.Menu.Spice"));
        Assert.Null(ObjectType.GetTypeInfo(typeof(Extra)));
        // A type info is also registered as the implementation of its own key, and the family
        // likewise, so the asset lookup returns the same instances.
        Assert.Same(info, ObjectType.ResolveAssetImplementInfo(info.Key!, typeof(TypeInfo))!.ServiceInstance);
        Assert.Same(info.Family, ObjectType.ResolveAssetImplementInfo(info.Family.Key, typeof(TypeFamily))!.ServiceInstance);
    }

    [Fact]
    public void PropertiesAreVisitedInDeclaredOrder()
    {
        var dish = new Dish { Price = 3 };
        ObjectType.SetProperty(dish, "Price", 7);

        Assert.Equal(7, ObjectType.GetProperty(dish, "Price"));
        // The names follow the order of the fields in the class, so moving a field in Dish changes
        // this result.
        Assert.Equal(["Name", "Price", "Sold"], ObjectType.GetPropertyNames(dish).Take(3));
        Assert.DoesNotContain("Index", ObjectType.GetPropertyNames(dish));
    }

    [Fact]
    public void CloneFillsTheTargetsOwnLists()
    {
        var served = 0;
        var source = new Dish
        {
            Dip = new Sauce { Name = "soy" }, Extra = new Sauce(),
            Sauces = [new Sauce { Name = "chili" }, null!], OnServed = () => served++,
        };
        // The target starts with one sauce and the source has two, one of them null, so cloning
        // must fill an existing element, extend the list and carry the null over.
        var target = new Dish { Sauces = [new Sauce()] };
        var sauces = target.Sauces;

        ObjectType.Clone(source, target);

        // The list object survives and its contents change, so whoever holds a reference to it
        // sees the new elements.
        Assert.Same(sauces, target.Sauces);
        Assert.Equal("chili", target.Sauces[0].Name);
        Assert.Null(target.Sauces[1]);
        Assert.NotSame(source.Dip, target.Dip);
        // The field is declared with an abstract type, so the copy has to be made from the value's
        // own type, Sauce.
        Assert.NotSame(source.Extra, target.Extra);
        // A delegate is no record, so both dishes share it, unlike Dip and Extra.
        Assert.Same(source.OnServed, target.OnServed);
        Assert.True(ObjectType.ObjectEquals(source, target));
        ((Sauce)target.Extra!).Spice = Spice.Fiery;
        // Changing the target's nested sauce makes the two unequal, which shows that the
        // comparison goes into nested records.
        Assert.False(ObjectType.ObjectEquals(source, target));
    }

    [Fact]
    public void CloneMakesMissingRecordsWhenAsked()
    {
        // The source has no Dip; with autoNew the clone gets a new one, while the default copies
        // the null.
        Assert.NotNull(ObjectType.Clone(new Dish(), null, autoNew: true)!.Dip);
        Assert.Null(ObjectType.Clone(new Dish())!.Dip);
    }
}
