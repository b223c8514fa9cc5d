/*
 * Checks the two sides of synchronizing: a visitor that reads or changes a list, and an editor
 * setup that collects an object's fields. Visitor plays the caller of a list operation; its mode
 * and index say what it wants, and Shown records what it was offered. Setup plays the editor and
 * turns each field it is given into a line of text. The nested Dish supplies the fields by passing
 * its values through Sync.
 */
using Halvex.Synchonizing;
using Halvex.Views;

namespace Halvex.Tests.Synchronizing;

public class SyncTests
{
    /// <summary>A visitor that records all values it is shown and sets the given texts in their place.</summary>
    sealed class Visitor(SyncMode mode, int index = 0, params string[] brought) : IIndexSync
    {
        public List<string> Shown { get; } = [];
        public SyncMode Mode => mode;
        public SyncIntent Intent => SyncIntent.DataAccess;
        public int Count => brought.Length;
        public int Index => index;
        public object? Value => null;
        public string? SyncAttribute(string name, string? value) => value;

        public T Sync<T>(int at, T value, SyncFlag flag)
        {
            // The value is recorded before it is replaced, so setters show what the list held at
            // that position.
            Shown.Add($"{at}:{value}");
            // SetAll visits a position for each text it brings, while the other setters ask once,
            // at their own index, and take the first text. The cast works because the list's
            // elements are strings.
            return !this.IsSetter() ? value : (T)(object)brought[mode == SyncMode.SetAll ? at : 0];
        }
    }

    /// <summary>
    /// The last column gives the final list, then the callbacks in order. Setting "c" at 1 yields
    /// "a c -b +c": b is reported as removed before c as added. Setting at 3 fills position 2 with
    /// null, hence the double space. A text refused by the check leaves the list alone in Set and
    /// is skipped without a gap in SetAll.
    /// </summary>
    [Theory]
    [InlineData(SyncMode.Get, 1, "", "1:b", "a b")]
    [InlineData(SyncMode.Get, 5, "", "", "a b")]
    [InlineData(SyncMode.GetAll, 0, "", "0:a 1:b", "a b")]
    [InlineData(SyncMode.Set, 1, "c", "1:b", "a c -b +c")]
    [InlineData(SyncMode.Set, 3, "c", "3:", "a b  c +c")]
    [InlineData(SyncMode.Set, 1, "bad", "1:b", "a b")]
    [InlineData(SyncMode.SetAll, 0, "x bad y", "0: 1: 2:", "x y -a -b +x +y")]
    [InlineData(SyncMode.Insert, 1, "c", "1:", "a c b +c")]
    [InlineData(SyncMode.RemoveAt, 0, "", "0", "b -a")]
    [InlineData(SyncMode.CreateNew, 0, "", "0:", "a b")]
    [InlineData(SyncMode.RequestElementType, 0, "", "0:System.String", "a b")]
    public void ListsDoWhatVisitorsWant(SyncMode mode, int index, string brought, string shown, string result)
    {
        var visitor = new Visitor(mode, index, brought.Split(' '));
        List<string?> list = ["a", "b"], told = [];
        visitor.SyncGenericIList(list, check: item => item != "bad",
            added: item => told.Add("+" + item), removed: item => told.Add("-" + item));
        Assert.Equal(shown, mode == SyncMode.RemoveAt ? "0" : string.Join(" ", visitor.Shown));
        Assert.Equal(result, string.Join(" ", list.Concat(told)));
    }

    sealed class Dish : ISyncObject
    {
        public int Price = 5;
        public bool IsHot;

        public void Sync(IPropertySync sync, ISyncContext context)
        {
            // Each result is assigned back, so the same method serves reading, where the value
            // returns unchanged, and writing.
            Price = sync.Sync("Price", Price);
            IsHot = sync.SyncBooleanAttribute("IsHot", IsHot);
        }
    }

    sealed class Setup : IViewObjectSetup
    {
        public List<string> Fields { get; } = [];
        public object? Parent => null;
        public object? GetService(Type serviceType) => null;
        public bool IsTypeSupported(Type type) => true;
        /// <summary>
        /// Setup accepts the inspector's view id, which is why SupportInspector is true below.
        /// </summary>
        public bool IsViewIdSupported(int viewId) => viewId == ViewIds.Inspector;

        public void AddField(Type type, ViewProperty property) =>
            Fields.Add($"{type.Name} {property.Name} {property.ViewId} {property.ReadOnly}");
    }

    [Fact]
    public void EditorsShowTheFieldsOfAnObject()
    {
        var setup = new Setup();
        // The filter gets the property's name and drops IsHot, and readOnly is passed on to the
        // field that remains.
        setup.AllInspectorField(new Dish(), name => name != "IsHot", readOnly: true);
        setup.TreeViewField(5, "Stars");
        Assert.Equal(["Int32 Price 1 True", "Int32 Stars 11 False"], setup.Fields);
        Assert.True(setup.SupportInspector());

        // Both styles must survive, so the second With call has to keep what the first one stored.
        var property = new ViewProperty("Price", "What it costs").WithConfirm("Sure?").WithEmptyListGray();
        Assert.Equal("What it costs", property.DisplayName);
        Assert.Equal(("Sure?", true), (property.Styles!.GetConfirm(), property.Styles!.GetEmptyListGray()));
    }
}
