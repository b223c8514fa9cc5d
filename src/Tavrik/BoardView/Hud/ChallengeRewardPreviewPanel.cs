/*
 * Lists what one, two or three stars would earn in a battle: rank points and a hotpot for each.
 * Build creates three slots and leaves the panel inactive, InitializeBattleMatch fills them from
 * the match and the player's level, and the two visibility methods show or hide the result. Index
 * i of both arrays belongs to i + 1 stars.
 */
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
        PlayerNameText.Text = TextMarks.Plain(GamePlays.Setup.GetDisplayName(PlayerSides.DefenderSide));
        Score.Text = $"{match.Score:#,0}";
        var myLevel = GamePlays.Setup.GetCharacterLevel(PlayerSides.MySide);
        var highest = 0;
        for (var star = 1; star <= 3; star++)
        {
            var points = match.GetRankWin(myLevel, star);
            // The parent is the box that also holds the rank picture, so below one point the
            // picture and the number disappear together.
            _rewardRanks[star - 1].Object.Parent!.Active = points >= 1;
            _rewardRanks[star - 1].Text = $"+{points}";

            // Shows the best hotpot that the player can win with this number of stars.
            if (match.HasHotpot(ModelClock.Now, star)) highest = star;
            // The best hotpot carries over from fewer stars. If only stars 1 and 3 have one, the
            // slots show pictures 0, 0 and 2.
            _hotpotStars[star - 1].Active = highest > 0;
            if (highest > 0) _hotpotStars[star - 1].UpdateIndex(highest - 1);
        }
    }

    public void SetGoalRewardVisible(bool visible) => Active = visible;

    public void SetGoalRewardVisibleAnimated(bool visible)
    {
        if (!Active && !visible) return;
        Active = true;
        // A shrinking motion that is still running would deactivate the panel at its end, so it is
        // stopped before the panel is shown again at full size.
        this.StopMotions();
        Object.Scale = Vector2.One;
        if (!visible) this.ScaleTo(0, 0.5f, Ease.InQuad).Then(() => Active = false);
    }

    // The panel covers the board's lowest rows, where there are no towers.
    protected override void Build()
    {
        var stars = Row(4);
        for (var i = 0; i < 3; i++)
        {
            var hotpot = Image(_hotpots[0], 38, 38).Left(2).Bottom(4);
            _hotpotStars[i] = hotpot.Object.Add(new RandomSprite(_hotpots));
            var earned = Row(-4);
            for (var star = 0; star <= i; star++) earned.With(Image("Icons/Star", 26, 26));
            stars.With(Box(90, 78, Image("Ui/Slot").Fill(), earned.Top(4),
                hotpot, Box(44, 44, Image("Icons/Rank", 24, 24).Top(), _rewardRanks[i] = Label("", 20).Bottom(-2)).Right(2).Bottom(4)));
        }
        Frame(396, 94, Skin.Paper, PlayerNameText = Label("", 22, width: 96, height: 28).At(10, 14),
            Row(4, Image("Icons/Trophy", 28, 28), Score = Label("", 22, Palette.Chilli)).Center(right: -140, down: 17),
            stars.Right(8).Top(8));
        Active = false;
    }
}
