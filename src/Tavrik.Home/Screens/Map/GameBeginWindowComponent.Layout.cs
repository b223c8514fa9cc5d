/*
 * Builds the body of the level window and keeps the parts that differ between levels in fields,
 * which SetupWindow fills. They are null until BuildWindow has run, so SetupWindow calls
 * EnsureBuilt before it touches them. The row of goals has no fixed content; ShowGoals makes its
 * slots anew from the win condition.
 */
namespace Tavrik;

partial class GameBeginWindowComponent
{
    PetParty _party = null!;
    SceneObject _goals = null!;
    Image _firstRewardChest = null!;
    Label _highScore = null!, _threeStars = null!;
    StartButton _startButton = null!;
    Button _watchButton = null!;

    protected override SceneObject BuildWindow()
    {
        _party = Make<PetParty>();
        _startButton = StartButton.Create("GameBegin_Start", Gui_HandleBeginLevel);
        // TakesPress plays the sound, and only if no request is out. With a sound in the skin, an
        // ignored press would be heard, too.
        _startButton.Button.Skin = Skin.Button with { Sound = null };
        _watchButton = Button(ClientText.ButtonText_Replay, HandleWatch, Skin.Info with { Sound = null }, 130, 66)
            .Id("GameBegin_Watch", "NormalButton");
        // The blank title is replaced by SetupWindow through TitleText.
        return Window(new() { Title = " ", Closes = true, TopObject = _party.Object, Spacing = 12 },
            Label(ClientText.Game_LevelGoal, 24), _goals = Row(12),
            Row(12, Column(8, Label(ClientText.Title_Reward, 24), Slot(190, 108, _firstRewardChest = Image(null, 96, 96).Center())),
                Column(8, Label(ClientText.Label_Score, 24),
                    Slot(190, 108, Row(10, Image("Icons/Trophy", 42, 42), _highScore = Label("", 28)).Center(down: -16),
                        Row(0, Image("Icons/Star", 24, 24), Image("Icons/Star", 24, 24), Image("Icons/Star", 24, 24),
                            _threeStars = Label("", 22, Palette.Wood)).Center(down: 28)))),
            Row(16, _startButton, _watchButton));
    }

    static SceneObject Slot(float width, float height, params ReadOnlySpan<INode?> children) =>
        Box(width, height, Image("Ui/Slot").Fill()).With(children);

    /// <summary>Shows a slot for each goal of the level.</summary>
    void ShowGoals(LevelWinCondition? condition)
    {
        // The window is used again for other levels, so the old slots must go first or the goals
        // would pile up. A null condition then leaves the row empty.
        foreach (var old in _goals.Children) old.Destroy();
        switch (condition)
        {
            case LevelWinCondition_PopPiece pop:
                // Further goals are left out: a level with five pieces shows the first four.
                foreach (var goal in pop.Pieces.Take(4)) Add(goal.Piece_Object, goal.Count);
                break;
            case LevelWinCondition_DefeatBoss boss:
                Add(boss.GetPieces_Object(0), boss.Count);
                break;
            case LevelWinCondition_Battle:
                // A battle has no count to show, so one wide slot replaces the small ones. It is
                // as wide as the two slots below with their gap: 190 + 12 + 190 = 392.
                _goals.With(Slot(392, 108, Image("Pieces/Tower", 80, 80).Left(20),
                    Label(ClientText.Game_TearDown, 26, width: 250).Right(20)));
                break;
        }

        void Add(PieceInfo? piece, int count)
        {
            var picture = Image(null, 66, 66).Top(6);
            // Without a piece the picture stays empty, but the slot and its count are still shown.
            picture.Picture = piece?.GetPieceSprite();
            _goals.With(Slot(122, 108, picture, Label($"{count}", 28).Bottom(6)));
        }
    }
}
