/*
 * Works out what the player can do in the adventure and shows only the panels, buttons and
 * countdowns that fit. UpdateDisplay settles on one moment, lets the data turn it into a status,
 * and passes that on to Setup for visibility and ShowTimes for texts, so both agree. SecondAction
 * repeats this while the panel is active. The button handlers only send requests or open the
 * board; they don't change the panel themselves.
 */
namespace Tavrik;

/// <summary>The guild's adventure: what the player can do in it now, and for how long.</summary>
public sealed partial class Gui_GuildAdventureBehavior : ViewBehaviour<GuildAdventureInfo>
{
    protected override void OnStart()
    {
        // What the player can do also changes when a period ends, without any new data.
        Listeners += Rexes.SecondAction.AddActionListener(() =>
        {
            // UpdateDisplay reads Data without a null check, so a tick has to be skipped while
            // there is nothing to display.
            if (Active && DisplayedData != null) UpdateDisplay();
        });
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        // The status depends on the player's id and title in the guild. Without a member entry the
        // panel stays as it was.
        if (DataCache.MyGuildMember is not { } me) return;
        var now = DataCache.Now;
        // The client only estimates the server's time. An adventure that has just started could still be in the future.
        if (now < Data.StartTime) now = Data.StartTime;
        var status = Data.GetStatus(now, me.Id, me.Title);
        Setup(status);
        ShowTimes(status, now);
    }

    void Setup(GuildAdventurePlayerStatus status)
    {
        // Claim counts as on although the fight is over, because the reward button and the result
        // belong to the same half as the running adventure.
        var isOn = status is GuildAdventurePlayerStatus.Started or GuildAdventurePlayerStatus.StartedEntered
            or GuildAdventurePlayerStatus.StartedInAction or GuildAdventurePlayerStatus.Claim;
        (_prepare.Active, _adventure.Active) = (!isOn, isOn);
        _choice.Active = status == GuildAdventurePlayerStatus.ModeSelect;
        _rank.Active = Data.Players.Count > 0
            && status is not (GuildAdventurePlayerStatus.ModeSelect or GuildAdventurePlayerStatus.ModeSelectWaiting);
        _enter.Active = status == GuildAdventurePlayerStatus.Started;
        _entered.Active = status == GuildAdventurePlayerStatus.StartedEntered;
        _action.Active = status == GuildAdventurePlayerStatus.StartedInAction;
        _claim.Active = _done.Active = status == GuildAdventurePlayerStatus.Claim;
        _towersLeft.Active = !_done.Active;
        // Difficulty and progress are only seen in the _adventure half, so they keep their old
        // values while it is hidden.
        if (!isOn) return;
        _difficulty.Key = $"Difficulty/{Data.Difficulty}";
        _towers.UpdateProgress(Data.Record.GetRate());
        // The first number is what is still standing: 3 left of 12 gives "3 / 12".
        _towers.SetText(_done.Active ? "" : $"{Data.Record.TowerRest} / {Data.Record.TowerTotal}");
    }

    void ShowTimes(GuildAdventurePlayerStatus status, DateTime now)
    {
        _start.UpdateClientTextInfoFormat(status switch
        {
            GuildAdventurePlayerStatus.ModeSelect => ClientText.GetTitle_GuildAdvSelect,
            GuildAdventurePlayerStatus.ModeSelectWaiting => ClientText.GetTitle_WaitGuildAdvStart,
            _ => ClientText.GetTitle_WaitGuildAdvStartUntil,
        }, Until(Data.NextStartTime));
        // Counts down to the end while the adventure runs, and to the next start once there is a
        // reward to claim.
        _time.Text = Until(status == GuildAdventurePlayerStatus.Claim ? Data.NextStartTime : Data.EndTime);
        var playing = Data.GetPlayingPlayerId(now) == DataCache.PlayerId ? ClientText.Notice_YouAreInAction
            : ClientText.GetNotice_MemberIsInAction.GetTextFormat(TextMarks.Plain(Data.GetPlayingPlayerName(now) ?? ""));
        _action.Text = playing + " " + DateTimeHelper.GetFormatString(Data.CurrentEndTime - now);

        string Until(DateTime time) => DateTimeHelper.GetTimeSpanString(time - now);
    }

    void StartAdventure(LevelDifficulty difficulty) =>
        Sender.SendStartGuildAdventure(new() { Difficulty = difficulty }).OnError(Handle);

    /// <summary>Opens the board with the defence, where the player can start their turn.</summary>
    void EnterAdventure()
    {
        // Checked again on the press, since time has passed since the last display.
        if (Data.CanPlayerEnter(DataCache.Now, DataCache.PlayerId)) LevelStarter.OpenAssessment(Data);
    }

    void ClaimReward() => Sender.SendClaimGuildAdventureReward(new()).OnResult(result =>
    {
        if (result.Reward != null) Handle(new ChestGetVo { Reward = result.Reward });
    }).OnError(Handle);
}
