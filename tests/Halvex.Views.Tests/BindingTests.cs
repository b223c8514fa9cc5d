/*
 * Checks binding texts of the form "object.property: source", where the source is a key of the
 * tree or, after an @, an expression. The tests put values into the tree, bind the panel, run one
 * step of the theatre and then compare the controls and the logged errors. Later changes of the
 * tree are expected to reach the controls without another step.
 */
namespace Halvex.Views.Tests;

/// <summary>Tests binding texts on a panel that contains a title and a button.</summary>
public class BindingTests : ViewTest
{
    readonly Label _title;
    readonly Button _buy;
    readonly SceneObject _panel;

    /// <summary>
    /// The left side of a binding finds its control by the name given here. "as made" is the text
    /// that stays when a binding has no effect.
    /// </summary>
    public BindingTests() =>
        _panel = Box(100, 100, _title = Label("as made").Named("Title"), _buy = Button("Buy").Named("Buy"));

    /// <summary>
    /// A missing key leaves the text alone, while a key that holds null empties it through an
    /// expression. Only the first colon separates, so 'a:b' survives. getBool takes its second
    /// argument when the value is no bool: Level is 7, which gives "no", and IsOpen adds "true".
    /// </summary>
    [Theory]
    [InlineData("Title.text: Name", "Panda")]
    [InlineData("  Title.text  :  Level ", "7")]
    [InlineData("Title.text: Nowhere", "as made")]
    [InlineData("Title.text: @ get('Name') + ' ' + (get('Level') + 1)", "Panda 8")]
    [InlineData("Title.text: @get('Level') > 5 ? 'a:b' : 'c'", "a:b")]
    [InlineData("Title.text: @getBool('Level', 'no') + getBool('IsOpen', 'no')", "notrue")]
    [InlineData("Title.text: @get('Nothing')", "")]
    [InlineData("Title.text: @'never ' + getBool('Nowhere', 'written')", "as made")]
    [InlineData("Buy.text: Name", "as made", "Panda")]
    [InlineData("Title.size: Name", "as made")]
    [InlineData("Title.text", "as made")]
    [InlineData(": Name", "as made")]
    [InlineData("Title.text:", "as made")]
    public void TextsFollowValues(string bind, string title, string buy = "Buy")
    {
        Tree.SetData("Name", "Panda");
        Tree.SetData("Level", 7);
        Tree.SetData("IsOpen", true);
        Tree.SetData("Nothing", null);
        _panel.Bind(bind);
        Theatre.Step();
        // Both texts are compared so that a binding that hits the wrong control is noticed.
        Assert.Equal((title, buy), (_title.Text, _buy.Text));
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData("Panel.Missing.text: X", "Child game object not found : Panel.Missing.text")]
    [InlineData("Title.: X", "Name is not defined.")]
    [InlineData("Title.text: @1 +", "Expression Error : 1 + (")]
    [InlineData("Title.text: @get('Level') + missing", "Expression Error : get('Level') + missing (missing is not defined)")]
    [InlineData("Title.color: @get('Level') * 1e12", "Expression Error : get('Level') * 1e12 (")]
    public void MistakesAreLoggedAndHurtNobodyElse(string bind, string error)
    {
        Tree.SetData("Level", 7);
        // The faulty binding comes first, so the second one works only if the failure doesn't end
        // the whole call. In the last case 7 * 1e12 is too large for a 32-bit colour.
        _panel.Bind(bind, "Title.text: Level");
        Theatre.Step();
        Assert.StartsWith(error, Assert.Single(Errors));
        Tree.SetData("Level", 8);
        Assert.Equal("8", _title.Text);
    }

    /// <summary>
    /// The number is read as red, green, blue and alpha, one byte each: 0x00FF0080 gives 0, 1, 0
    /// and 128 / 255. A key with null or with text ends as opaque black, but an expression that
    /// gives null ends as all zeros.
    /// </summary>
    [Theory]
    [InlineData("Title.color: Colour", 0xFF0000FF, 1, 0, 0, 1)]
    [InlineData("Title.color: Colour", unchecked((int)0x00FF0080), 0, 1, 0, 128 / 255f)]
    [InlineData("Title.color: Colour", "red", 0, 0, 0, 1)]
    [InlineData("Title.color: @get('Colour')", 0, 0, 0, 0, 0)]
    [InlineData("Title.color: @get('Colour')", null, 0, 0, 0, 0)]
    [InlineData("Title.color: Colour", null, 0, 0, 0, 1)]
    [InlineData("Title.color: @0xFF0000FF + 0 * get('Colour')", 1, 1, 0, 0, 1)]
    public void ColoursAreReadFromNumbers(string bind, object? value, float r, float g, float b, float a)
    {
        Tree.SetData("Colour", value);
        _panel.Bind(bind);
        Theatre.Step();
        Assert.Equal(new Color(r, g, b, a), _title.Color);
        Assert.Empty(Errors);
    }

    [Fact]
    public void ExpressionWatchesWhatItComesToRead()
    {
        Tree.SetData("IsRich", false);
        Tree.SetData("Gold", 5);
        _panel.Bind("Title.text: @get('IsRich') ? get('Gold') : 'poor'");
        Theatre.Step();
        // The first run took the 'poor' branch and never read Gold. This change runs the
        // expression again, which now reads Gold and must start to watch it, or the 6 would be
        // missed.
        Tree.SetData("IsRich", true);
        Tree.SetData("Gold", 6);
        Assert.Equal("6", _title.Text);

        _panel.Destroy();
        Tree.SetData("Gold", 7);
        Assert.Equal("6", _title.Text);
        // A listener left in the tree would still be called for a panel that is gone.
        Assert.Equal(0, Tree.EnsureListener("Gold").ListenerCount);
    }

    [Fact]
    public void ClickDoesTheActionAndCallsWhatIsStoredThere()
    {
        var heard = new List<string>();
        Tree.SetData("Shop.Buy", () => heard.Add("callback"));
        Tree.AddActionListener("Shop.Buy", () => heard.Add("action"));
        // Shop.IsOpen has no value yet, which leaves the button enabled for the first click.
        _panel.Bind("Buy.click: Shop.Buy", "Title.click: Shop.Buy", "Buy.enabled: Shop.IsOpen");
        Theatre.Step();
        _buy.Click();
        Assert.Equal(["action", "callback"], heard);

        // The number 1 doesn't count as true, so the button is now disabled and the second click
        // adds nothing.
        Tree.SetData("Shop.IsOpen", 1);
        _buy.Click();
        Assert.Equal(2, heard.Count);
    }
}
