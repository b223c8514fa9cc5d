/*
 * Shows the points for one weekly reward as a bar, with a button to claim the chest and another to
 * preview it. Create builds the row once and Show can then be called for each change. Claiming
 * opens the chest but leaves the row as it is until Show is called with new data.
 */
namespace Tavrik;

/// <summary>The player's progress towards one of the guild's four weekly chests.</summary>
public sealed class Gui_GuildRewardProgressBehavior : Component
{
    PlayerGuildRewardTypes _type;
    ProgressBarComponent _progress = null!;
    Image _done = null!;
    Button _claim = null!, _chest = null!;

    public static Gui_GuildRewardProgressBehavior Create(PlayerGuildRewardTypes type, string name)
    {
        var row = Make<Gui_GuildRewardProgressBehavior>();
        row._type = type;
        row._progress = ProgressBarComponent.Build(166);
        row._done = Image("Icons/Check", 28, 28);
        row._claim = Button(ClientText.ButtonText_Claim, row.Claim, Skin.Confirm, 170, 46).Id("Guild_Claim" + type, "NormalButton");
        row._chest = IconButton("Chest/Quality4_little", row.Preview).Sized(46, 42).Id("Guild_Chest" + type, "NormalButton");
        var title = Box(190, 34, Label(name, 22, Palette.Ink, 190, 34, Align.Left).Fill());
        title.AddTip(ClientText.Tips_GuildWeeklyContribution);
        row.Object.Sized(436, 42).With(title.Left(4), row._progress.At(200, 5),
            row._claim.At(198, -1), row._done.At(202, 7), row._chest.Right(4));
        return row;
    }

    public void Show(int points, bool isClaimable)
    {
        var max = GuildConfig.Default?.MaxPoint ?? 0;
        // With a maximum of 30, 12 points fill 0.4 of the bar and show "12/30", while 30 points or
        // more are done. Without a config the maximum is 0: the bar stays empty and nothing counts
        // as done.
        var isDone = max > 0 && points >= max;
        _progress.UpdateProgress(max > 0 ? Math.Min(1, (float)points / max) : 0);
        // The claim button covers the bar, so the bar's text is left empty beneath it.
        _progress.SetText(isClaimable ? "" : isDone ? ClientText.Notice_ClaimAfterWeelyTime : $"{points}/{max}");
        // The check mark is at the beginning of the bar, or of the button that covers it.
        _done.Active = isDone;
        // Moves the text 10 to the right to make room for the check mark.
        _progress.PercentTxt!.Center(_done.Active ? 10 : 0, -1);
        _claim.Active = isClaimable;
    }

    void Claim() => Sender.SendClaimGuildWeeklyReward(new() { RewardType = _type })
        .OnResult(static result => VuzMapper.Global.Handle(new ChestGetVo { Reward = result.Reward, Quality = ChestQuality.Quality4 }))
        .OnError(static error => VuzMapper.Global.Handle(error));

    void Preview()
    {
        VuzMapper.Global.Handle(new ChestDetailVo
        {
            ChestType = ChestTypes.Guild, RankLevel = DataCache.GetRankLevel(), CharacterLevel = DataCache.Data?.CharacterLevel ?? 1,
            GuildLevel = DataCache.Guild?.GuildLevel ?? 0, Pos = _chest.Object.WorldPosition, OffSetPos = new(-1, 0, 0),
        });
    }
}
