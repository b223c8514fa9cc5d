using static Stage.Widgets;

namespace Tavrik.Game;

/// <summary>The possible rewards of a battle, shown while the player looks at the opponent's board.</summary>
public sealed class ChallengeRewardPreviewPanel : VuzBehaviour
{
    static readonly string[] _hotpots = ["Hotpot/Hotpot.Hotpot_N", "Hotpot/Hotpot.Hotpot_R", "Hotpot/Hotpot.Hotpot_SR"];

    readonly Label[] _rewardRanks = new Label[3];
    readonly RandomSprite[] _hotpotStars = new RandomSprite[3];

    public Label PlayerNameText { get; private set; } = null!;
    public Label Score { get; private set; } = null!;

    public void InitializeBattleMatch(BattleMatchInfo match)
    {
        PlayerNameText.Text = TextMarks.Plain(match.PlayerName);
        Score.Text = FormattableString.Invariant($"{match.Score:#,0}");
        var myLevel = GamePlays.Setup.GetCharacterLevel(PlayerSides.MySide);
        var highest = 0;
        for (var star = 1; star <= 3; star++)
        {
            var points = match.GetRankWin(myLevel, star);
            _rewardRanks[star - 1].Object.Parent!.Active = points >= 1;
            _rewardRanks[star - 1].Text = FormattableString.Invariant($"+{points}");

            // Each star shows its best hotpot.
            if (match.HasHotpot(ModelClock.Now, star)) highest = star;
            _hotpotStars[star - 1].Active = highest > 0;
            if (highest > 0) _hotpotStars[star - 1].UpdateIndex(highest - 1);
        }
    }

    public void SetGoalRewardVisible(bool visible) => Active = visible;

    public void SetGoalRewardVisibleAnimated(bool visible)
    {
        if (!Active && !visible) return;
        Active = true;
        this.StopMotions();
        Object.Scale = Vector2.One;
        if (!visible) this.ScaleTo(0, 0.5f, Ease.InQuad).Then(() => Active = false);
    }

    protected override void Build()
    {
        var stars = Row(10);
        for (var i = 0; i < 3; i++)
        {
            var hotpot = Image(_hotpots[0], 48, 48).Top(30);
            _hotpotStars[i] = hotpot.Object.Add(new RandomSprite(_hotpots));
            stars.With(Box(96, 110, Image("Icons/Star", 30, 30).Top(), hotpot,
                Box(90, 30, _rewardRanks[i] = Label("", 24).Center()).Bottom()));
        }
        Frame(360, 220, Skin.Paper, PlayerNameText = Label("", 26).Top(20),
            Score = Label("", 24, Palette.Chilli).Top(52), stars.Bottom(20));
        Active = false;
    }
}
