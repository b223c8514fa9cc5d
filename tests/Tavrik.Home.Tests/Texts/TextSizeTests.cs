/*
 * Checks that labels follow the font size rate of the text they are bound to. Each row pairs the
 * key of a text with a function that shows a view with that text. The test shows the view once
 * with the loaded rate and once with half the size, and compares the two labels. Plain views are
 * made directly, while windows are opened by a record that goes through the mapper.
 */
using Halvex;
using Halvex.EngineVuz;
using Halvex.Vuz.Mapping;
using Stage;
using Tavrik.ClientModel;
using Tavrik.Data;
using Tavrik.Model;
using Tavrik.Samples;

namespace Tavrik.Tests.Texts;

/// <summary>Tests which labels have the size that the content defines for their text.</summary>
public class TextSizeTests : StageTest
{
    readonly WindowManagerComponent _windows;

    public TextSizeTests()
    {
        Content.LoadWorld();
        SamplePlayers.Load("new");
        _windows = SceneWindows.Make();
    }

    /// <summary>
    /// The rows are static, so each function is given the running test to reach its windows.
    /// </summary>
    public static TheoryData<string, Func<TextSizeTests, Component>> Labels => new()
    {
        { ClientText.Key_ButtonText_Claim, static _ => Show<Gui_Item_MailBehavior, MailState>(new() { RewardGolds = 1 }) },
        { ClientText.Key_ButtonText_Claimed, static _ => Show<Gui_Item_MailBehavior, MailState>(new() { MailChecked = true }) },
        { ClientText.Key_ButtonText_Arrange, static test => test.Open(new CardInfoVo
            { Pet = TavrikClientGlobal.DataCache.GetPetItem("Pet_Duck"), State = CardUseState.Equip }) },
        { ClientText.Key_Title_CreateGuild, static test => test.Open(new CreateGuildVo()) },
        { ClientText.Key_ButtonText_CreateGuild, static test => test.Open(new CreateGuildVo()) },
        { ClientText.Key_Title_WaitGuildAdvStart, static _ =>
        {
            // The record for the view is empty, so the guild and its member are put into the cache
            // first.
            TavrikClientGlobal.DataCache.UpdateGuild(new() { Id = "guild", Members = [new() { Id = 1 }] });
            return Show<Gui_GuildAdventureBehavior, GuildModel.GuildAdventureInfo>(new());
        } },
        { ClientText.Key_LvOpen, static _ => Widgets.Make<Gui_Slot_CookingBehavior>().Set(static stove => stove.Index = 1) },
    };

    [Theory]
    [MemberData(nameof(Labels), DisableDiscoveryEnumeration = true)]
    public void AScaledTextIsSmaller(string key, Func<TextSizeTests, Component> show)
    {
        var text = DataStorage.GetObject<ClientTextInfo>(key)!;
        var size = ReadSize();
        text.FontSizeRate = 0.5f;
        // Fractions are cut off: a size of 25 would become 12.
        Assert.Equal(MathF.Floor(size / 2), ReadSize());

        // Shows the view anew on each call, so that a changed rate can take effect. Only the part
        // before the first placeholder is compared, because the view fills in the rest.
        float ReadSize()
        {
            var view = show(this);
            Theatre.Step(2);
            return view.Object.FindAll<TextBindComponent>(alsoInactive: true).Select(static bound => bound.Object.Get<Label>()!)
                .Single(label => label.Text.StartsWith(text.Text.Split('{')[0], StringComparison.Ordinal)).FontSize;
        }
    }

    static TView Show<TView, TData>(TData data) where TView : ViewBehaviour<TData>, new() where TData : class
    {
        var view = Widgets.Make<TView>();
        view.PerformDisplay(data);
        return view;
    }

    /// <summary>
    /// Returns the manager with all its windows, so the label is found without knowing which window
    /// handles the record.
    /// </summary>
    WindowManagerComponent Open<T>(T vo) where T : class
    {
        VuzMapper.Global.Handle(vo);
        return _windows;
    }
}
