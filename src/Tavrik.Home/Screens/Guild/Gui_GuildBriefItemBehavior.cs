/*
 * Shows the brief data of one guild as a pressable row and requests the full GuildData only when
 * the row is pressed. The reply is kept in _details, so further presses open the window without a
 * request.
 */
namespace Tavrik;

/// <summary>A guild in a list. Pressing it opens the window about the guild.</summary>
public sealed class Gui_GuildBriefItemBehavior() : ViewBehaviour<GuildBriefInfo>(provideMe: false)
{
    Image _flag = null!;
    Label _name = null!, _members = null!;
    GuildData? _details;

    protected override void Build()
    {
        var press = Image("Ui/Row", 436, 78).Fill();
        press.CatchesPointer = true;
        Frame(436, 78, null, press, _flag = Image(null, 58, 68).Left(12), _name = Label("", 26, Palette.Ink, 230, 34, Align.Left).At(82, 8),
            Image("Icons/People", 30, 30).At(82, 42), _members = Label("", 22, Palette.Ink).At(118, 44),
            Image("Icons/Arrow", 26, 26).Set(static arrow => arrow.Color = Palette.LanternEdge).Right(14));
        press.Object.Add<Control>().Clicked += ShowDetails;
    }

    protected override void UpdateDisplay()
    {
        _flag.Key = "Flags/" + Data.IconKey;
        _name.Text = TextMarks.Plain(NameHelper.GetGuildName(Data.Id, Data.Name));
        // Without a GuildConfig nothing follows the slash, as in "12/".
        _members.Text = $"{Data.MemberCount}/{GuildConfig.Default?.MaxMember}";
    }

    void ShowDetails()
    {
        // The player's own guild is taken from the cache on each press, which saves the request
        // and replaces details kept from an earlier press.
        if (DataCache.Guild is { } own && own.Id == Data.Id) _details = own;
        if (_details != null)
        {
            Handle(new GuildDetailVo { Guild = _details });
            return;
        }
        Sender.SendGetGuildData(new() { GuildId = Data.Id }).OnResult(result =>
        {
            _details = result.Guild;
            Handle(new GuildDetailVo { Guild = _details });
        }).OnError(Handle);
    }
}
