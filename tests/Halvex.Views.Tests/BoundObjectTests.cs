/*
 * Checks how VuzComponent finds objects by id and class, switches them on and off, and reports
 * their clicks through ButtonClick and through paths of the tree below "EngineVuz". Make builds a
 * button with an id and classes and runs a step, in which the component starts and binds itself.
 * The tests then call the static methods or click, and handlers add to _heard in the order in
 * which they are called.
 */
namespace Halvex.Views.Tests;

/// <summary>Tests how objects are found, shown, enabled and listened to by their id or class.</summary>
public class BoundObjectTests : ViewTest
{
    readonly List<string> _heard = [];

    /// <summary>
    /// The tree is assigned before the step because the component starts in it. Tests that need a
    /// button before its start build it themselves.
    /// </summary>
    Button Make(string id, string classes = "", VuzTreeComponent? tree = null)
    {
        var button = Button(id).Id(id, classes);
        button.Object.Get<VuzComponent>()!.Tree = tree;
        Theatre.Step();
        return button;
    }

    [Fact]
    public void ClassesDecideUnlessTheIdHasASay()
    {
        var (fish, corn) = (Make("Fish", "Food, Sea"), Make("Corn", "Food"));
        // Fish stays because its other class, Sea, isn't switched off; Corn has no other class and
        // goes.
        VuzComponent.SetActiveByClass("Food", false);
        Assert.Equal((true, false), (fish.Active, corn.Active));
        // The id beats the classes both ways: Fish goes although Sea allows it, and Corn comes
        // back although Food is off. Unsetting the ids returns both to what their classes say.
        VuzComponent.SetActiveById("Fish", false);
        VuzComponent.SetActiveById("Corn", true);
        Assert.Equal((false, true), (fish.Active, corn.Active));
        VuzComponent.UnsetActiveById("Fish");
        VuzComponent.UnsetActiveById("Corn");
        Assert.Equal((true, false), (fish.Active, corn.Active));

        VuzComponent.SetEnableByClass("Sea", false);
        VuzComponent.SetEnableByClass("Food", false);
        Assert.False(fish.Interactable);
        // Both classes of Fish are off by now, so only the id can enable it again.
        VuzComponent.SetEnableById("Fish", true);
        Assert.True(fish.Interactable);
    }

    [Fact]
    public void TheFirstOfAClassKeepsWhatWasSwitchedOffBeforeItStarted()
    {
        var button = Button("Buy").Id("Buy", "Food, Sea");
        // Switched off before the step, when nothing has been decided for its id or classes.
        // Starting must take over this state and not enable the button.
        button.Interactable = false;
        Theatre.Step();
        Assert.False(button.Interactable);
    }

    [Fact]
    public void WithoutAClassTheIdOnlyReports()
    {
        var ok = Make("Ok");
        VuzComponent.ButtonClick += _heard.Add;
        Tree.AddActionListener<Control>("EngineVuz.Id.Ok.Click", _ => _heard.Add("action"));
        // Without a class the object stays visible and the action of its path isn't called;
        // ButtonClick still reports the id.
        VuzComponent.SetActiveById("Ok", false);
        ok.Click();
        Assert.True(ok.Active);
        Assert.Equal(["Ok"], _heard);
        Assert.Equal("[1 game objects]", Tree.GetData("EngineVuz.Id.Ok")!.ToString());
    }

    [Fact]
    public void ClicksReachIdThenClassesEvenBehindAFailure()
    {
        var ok = Make("Ok", "NormalButton,Big");
        VuzComponent.ButtonClick += _ => throw new InvalidOperationException("broken");
        // The listeners are added in the reverse of the expected order, so the result shows the
        // order of the click itself: id first, then the classes as they are listed.
        foreach (var path in new[] { "Class.Big", "Class.NormalButton", "Id.Ok" })
            Tree.AddActionListener<Control>($"EngineVuz.{path}.Click", button => _heard.Add($"{path} {button.Object.Name}"));
        ok.Click();
        Assert.Equal(["Id.Ok Button", "Class.NormalButton Button", "Class.Big Button"], _heard);
        Assert.Equal(["broken"], Errors);
    }

    [Fact]
    public void BindingAnewUndoesExactlyWhatWasBound()
    {
        var scope = new SceneObject().Add(new VuzTreeComponent { Id = "Island" });
        var level = Make("Level1", "Level", scope);
        var component = level.Object.Get<VuzComponent>()!;
        VuzComponent.ButtonClick += _heard.Add;
        // The button was already bound in Make. Binding again must not put the prefix on twice, as
        // in "Island_Island_Level1".
        component.UpdateBinds();
        Assert.Equal("Island_Level1", component.Id);

        (component.Id, component.Class) = ("Level2", "Boss");
        // Has to remove the old id, class and click handler before it adds the new ones. A handler
        // left over would report the click twice.
        component.UpdateBinds();
        level.Click();
        Assert.Equal(["Island_Level2"], _heard);
        Assert.Empty(VuzComponent.GetObjectsById("Island_Level1"));
        Assert.Empty(VuzComponent.GetObjectsByClass("Level"));
        Assert.Same(level, VuzComponent.GetComponentsById<Button>("Island_Level2").Single());

        level.Object.Destroy();
        // A destroyed object must not get back into the lists by a late call.
        component.UpdateBinds();
        Assert.Empty(VuzComponent.GetObjectsByClass("Boss"));
        Assert.Empty(VuzComponent.GetAllButtons());
    }

    [Fact]
    public void ObjectThatIsBoundBeforeItStartsIsBoundOnce()
    {
        var level = Button("Level").Id("Level1", "Level");
        VuzComponent.ButtonClick += _heard.Add;
        Tree.AddActionListener<Control>("EngineVuz.Class.Level.Click", _ => _heard.Add("action"));
        // Binds ahead of the step, in which the component starts. If the start bound it again,
        // each entry would be heard twice.
        level.Object.Get<VuzComponent>()!.UpdateBinds();
        Theatre.Step();
        level.Click();
        Assert.Equal(["Level1", "action"], _heard);
    }

    [Fact]
    public void IdDecidesAlsoWithoutAClass()
    {
        var component = Make("Ok").Object.Get<VuzComponent>()!;
        // With no class and nothing set for the id the answer is false; the id alone is enough to
        // make it true.
        Assert.False(component.GetIsActive());
        VuzComponent.SetActiveById("Ok", true);
        Assert.True(component.GetIsActive());
    }

    [Fact]
    public void ToggleReportsItsChange()
    {
        var toggle = Toggle("Music").Id("Music");
        Theatre.Step();
        // Added after the step, so only the change of IsOn can be heard.
        VuzComponent.ButtonClick += _heard.Add;
        toggle.IsOn = true;
        Assert.Equal(["Music"], _heard);
    }
}
