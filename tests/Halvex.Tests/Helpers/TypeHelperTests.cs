/*
 * Tests the reflection helpers: names of types as written in C#, ids of members, attributes that
 * count through interfaces, and the search for derived types. The small nested types serve as
 * samples for cases that the library's own types do not cover.
 */
using System.Reflection;
using Halvex.Collections;
using Halvex.Helpers;
using Halvex.Tests.Menu;

namespace Halvex.Tests.Helpers;

public class TypeHelperTests
{
    /// <summary>
    /// Reflection lists the arguments of both levels on the inner type, here int and string. The
    /// name has to hand each one back to the level it belongs to.
    /// </summary>
    class Outer<T>
    {
        public class Inner<TInner>;
    }

    [Theory]
    [InlineData(typeof(Dish[,]), "Halvex.Tests.Menu.Dish[,]", "Dish[,]")]
    [InlineData(typeof(UniqueMultiDictionary<,>), "Halvex.Collections.UniqueMultiDictionary<,>", "UniqueMultiDictionary<,>")]
    [InlineData(typeof(ObjectType.ReadDelegate), "Halvex.ObjectType.ReadDelegate", "ObjectType.ReadDelegate")]
    [InlineData(typeof(List<Dish>), "System.Collections.Generic.List<Halvex.Tests.Menu.Dish>", "List<Dish>")]
    [InlineData(typeof(Outer<int>.Inner<string>), "Halvex.Tests.Helpers.TypeHelperTests.Outer<System.Int32>.Inner<System.String>",
        "TypeHelperTests.Outer<Int32>.Inner<String>")]
    public void TypesAreNamedAsInSourceCode(Type type, string name, string shortName)
    {
        Assert.Equal(name, TypeDescribeHelper.GetTypeCSCodeName(type));
        Assert.Equal(shortName, TypeDescribeHelper.GetTypeCSCodeName(type, shortName: true));
    }

    /// <summary>
    /// The first letter tells the kind of member: P for a property, C for a constructor, F for a
    /// field and M for a method. The flags of -1 set all bits, so static, instance, public and
    /// hidden members are found, but only those declared by the type itself. A name can match
    /// several members, so one of them must have the id.
    /// </summary>
    [Theory]
    [InlineData(typeof(DataStorage), "CurrentLayer", "P:Halvex.DataStorage:CurrentLayer")]
    [InlineData(typeof(DataLayer), ".ctor", "C:Halvex.DataLayer:i")]
    [InlineData(typeof(Dish), "Name", "F:Halvex.Tests.Menu.Dish:Name")]
    [InlineData(typeof(CappedArray<int>), "AddLast", "M:Halvex.Collections.CappedArray`1[[System.Int32]]:AddLast(System.Int32)")]
    [InlineData(typeof(QueuedAction), "Do", "M:Halvex.QueuedAction:Do(System.Action)")]
    public void MembersHaveIds(Type type, string name, string id) =>
        Assert.Contains(id, type.GetMember(name, (BindingFlags)(-1)).Select(TypeDescribeHelper.GetMemberId));

    /// <summary>
    /// Only the interface carries the attribute. Waiter.Cook has none of its own, and .NET's own
    /// lookup would not find it there.
    /// </summary>
    interface ICook
    {
        [Obsolete("Order instead.")]
        void Cook();
    }

    sealed class Waiter : ICook
    {
        public void Cook() { }
        public void Serve() { }
    }

    [Fact]
    public void AttributesOfInterfacesCount()
    {
        Assert.Equal("Order instead.", typeof(Waiter).GetMethod("Cook")!.GetAttributeCached<ObsoleteAttribute>()?.Message);
        // Serve implements nothing from the interface, so it must not pick up the attribute of its
        // neighbour.
        Assert.False(typeof(Waiter).GetMethod("Serve")!.HasAttributeCached<ObsoleteAttribute>());
    }

    [Fact]
    public void DerivedTypesAreFoundInAllAssemblies()
    {
        Assert.Contains(typeof(Sauce), DerivedTypeHelper.GetDerivedTypes(typeof(Extra)));
        // The base type is not part of its own result.
        Assert.DoesNotContain(typeof(Extra), DerivedTypeHelper.GetDerivedTypes(typeof(Extra)));
        // The result is cached: callers get the same object and must not expect a copy of their
        // own.
        Assert.Same(DerivedTypeHelper.GetDerivedTypes(typeof(Extra)), DerivedTypeHelper.GetDerivedTypes(typeof(Extra)));
    }
}
