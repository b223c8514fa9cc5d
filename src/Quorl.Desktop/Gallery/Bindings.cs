/*
 * Builds a gallery page that shows two ways of keeping widgets in step with the data of Kitchen.
 * In the upper sheet, each widget carries a text that names the data or method it depends on. In
 * the lower one, Stove creates its widgets in Build and subscribes them in OnStart, so Build has
 * to run first.
 */
using Halvex.EngineVuz;
using Halvex.Vuz;
using Halvex.Vuz.VirtualDom;
using Stage;

namespace Quorl.Gallery;

/// <summary>
/// Shows widgets that are bound to the data of <see cref="Kitchen"/>. Label and button use binding texts; bar, toggle
/// and digits use listeners.
/// </summary>
static class Bindings
{
    public static void Show()
    {
        // Opened first, because the binding texts and the listeners of Stove refer to its data.
        Kitchen.Open();
        var help = IconButton("Icons/Info", skin: Skin.Round).Right(30).Bottom(34);
        help.Object.Add(new TooltipTrigger { Text = "Soup needs a fire." });
        // The label's text asks for IsDone before IsLit, so a finished soup is announced whether
        // or not the fire still burns.
        SamplePage.Show("Bindings",
            SamplePage.Sheet("By texts", 470, 200,
                Label("The pot is cold.", 24)
                    .Bind("text: @get('Kitchen.IsDone') ? 'The soup is done!' : "
                        + "get('Kitchen.IsLit') ? 'The soup is cooking …' : 'The fire is out.'").Top(58),
                Button("Serve").Id("Kitchen_Serve", "NormalButton").Bind("click: Kitchen.Serve", "enabled: Kitchen.IsDone").Bottom(26))
                    .Top(100),
            Make<Stove>().Top(320).Object.With(help),
            Make<ToolTipComponent>());
    }

    sealed class Stove : VuzBehaviour
    {
        ProgressBarComponent _bar = null!;
        Toggle _fire = null!;
        DigiImageGroup _served = null!;

        protected override void Build() => Frame(470, 290, Skin.Paper,
            Label("By listeners", 20, Palette.LanternEdge).At(26, 14),
            _bar = ProgressBarComponent.Build(380).Top(84),
            _fire = Toggle("Fire").At(46, 140),
            Label("Served", 24).At(46, 216),
            _served = DigiImageGroup.Build(44, DigiImageGroup.AlignModes.Left).At(170, 208));

        protected override void OnStart()
        {
            Listeners += Kitchen.Soup.AsVuzListener().Subscribe(soup => _bar.UpdateProgress(soup, hasArrow: true)).Push();
            Listeners += Kitchen.Served.AsVuzListener().Subscribe(count => _served.Text = $"{count}").Push();
            Listeners += Kitchen.IsLit.AsVuzListener().Subscribe(isLit => _fire.IsOn = isLit).Push();
            // The opposite direction of the line above: without it, a click would change the
            // toggle but not the data.
            Listeners += _fire.AsVuzListener().SetDataTo(Kitchen.IsLit);
        }
    }
}
