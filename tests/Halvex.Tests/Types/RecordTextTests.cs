/*
 * Checks the one-line text of a record: fields at their default value are left out and secrets are
 * masked.
 */
using Halvex.Tests.Menu;

namespace Halvex.Tests.Types;

public class RecordTextTests
{
    public RecordTextTests() => new MenuFormatter();

    [Fact]
    public void ShowsWhatARecordHoldsButNoSecret()
    {
        var dish = new Dish
        {
            Name = "hot\npot", Weight = 0.5f, Since = new DateTime(2024, 2, 29, 12, 0, 0), Spice = Spice.Hot, Recipe = "my grandmother's",
            Sizes = [1, 2, 3, 4, 5, 6, 7], Extras = [new Sauce { Name = "soy" }], OnServed = () => { },
        };

        // The line break becomes a space, and a list of seven shows five elements and its total
        // count.
        Assert.Equal("""Dish{Name="hot pot", Weight=0.5, Since=2024-02-29 12:00:00, Spice=Hot, Recipe=***, """
            + """Sizes=[1, 2, 3, 4, 5, … 7 in all], Extras=[Sauce{Name="soy"}], OnServed=Action}""", RecordText.Of(dish));
    }

    /// <summary>
    /// Weight is set to 0 because its initial 1 would appear in the text.
    /// </summary>
    [Fact]
    public void SecretsStayHiddenInsideOtherRecords() =>
        Assert.Equal("[Dish{Recipe=***}]", RecordText.Of(new List<Dish> { new() { Weight = 0, Recipe = "" } }));
}
