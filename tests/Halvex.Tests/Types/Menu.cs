/*
 * Supplies the record types that the other tests load, clone, compare and print.
 */
namespace Halvex.Tests.Menu;

[RecordFamily("f1ffb7b8-0f3e-4a6b-9dfb-5a3cfa7f1b1c")]
public partial class MenuFormatter;

[Record]
public enum Spice { Mild, Hot, Fiery }

/// <summary>
/// Without the Record attribute this type is not registered, so fields declared as Extra test
/// values whose own type must be found at run time.
/// </summary>
public abstract class Extra;

[Record]
public partial class Sauce : Extra
{
    public string Name;
    public Spice Spice;
}

[Record, Singleton]
public partial class Kitchen
{
    public string Chef;
}

/// <summary>A record with a field of every kind.</summary>
[Record("0b9a3b0e-2f52-4a52-8a3c-0a5f4f9b7a11")]
public partial class Dish
{
    public string Name;
    public int Price;
    public long Sold;
    public ulong Code;
    /// <summary>
    /// A new dish differs from zero here, so a test that wants the weight left out of the text must
    /// set it to 0.
    /// </summary>
    public float Weight = 1;
    public double Score;
    public bool Hot;
    public byte Stars;
    public DateTime Since;
    public Spice Spice;
    [Secret] public string Recipe;
    public Sauce Dip;
    public Extra Extra;
    public List<int> Sizes = [];
    public List<string> Tags = [];
    public List<Spice> Spices = [];
    public List<Sauce> Sauces = [];
    public List<Extra> Extras = [];
    /// <summary>
    /// Cloning and the text form still include this field.
    /// </summary>
    [NotWritten] public Action? OnServed;
    [NotInRecord] public Dictionary<string, int>? Index;
}
