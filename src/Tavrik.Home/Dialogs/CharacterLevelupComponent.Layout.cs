namespace Tavrik;

partial class CharacterLevelupComponent
{
    const float RowHeight = 47, RowWay = 50;

    Image _oldCastle = null!, _newCastle = null!;
    Label _content = null!;
    HaloEffect _light = null!;
    SceneObject _group = null!;

    protected override SceneObject BuildWindow()
    {
        _light = Celebration.Rays(out var rays);
        var next = Button(ClientText.ButtonText_OK, OnPressed, width: 240, height: 74).Id("Levelup_Next", "NormalButton");
        EscapeButton = next;
        return Box(PageWidth, PageHeight,
            rays.Center(down: -225),
            _oldCastle = Image(null, 280, 252).Center(down: -225), _newCastle = Image(null, 280, 252).Center(down: -225),
            Celebration.Ribbon(Label(ClientText.RewardTitle_LevelUp, 36)).Top(326),
            Panel(440, 6 * RowHeight + 84, Skin.Paper, _content = Label("", 26).Top(26), _group = Box(400, 0).Top(62)).Top(416),
            next.Bottom(12));
    }

    /// <summary>Replaces the stall of the previous level by the new one.</summary>
    void ShowCastle(int level)
    {
        _content.Text = ClientText.GetCurrentCharacterLevel.GetTextFormat(level);
        _oldCastle.Key = CardPictures.OfCastle(level - 1);
        _newCastle.Key = CardPictures.OfCastle(level);
        foreach (var castle in (ReadOnlySpan<Image>)[_oldCastle, _newCastle]) castle.StopMotions(MotionKinds.All);
        (_oldCastle.Object.Scale, _oldCastle.Object.Alpha) = (Vector2.One, 1);
        (_newCastle.Object.Scale, _newCastle.Object.Alpha) = (default, 0);
        _light.Stop();
        _oldCastle.FadeTo(0, 0.3f).Delay(0.5f);
        _oldCastle.ScaleTo(0, 0.3f, Ease.InQuad).Delay(0.5f);
        _newCastle.FadeTo(1, 0.2f).Delay(0.7f);
        _newCastle.ScaleTo(1, 0.4f, Ease.OutBack).Delay(0.7f).OnBegin(() =>
        {
            _light.Play();
            _newCastle.Burst(EffectStyles.Stars, 30, 2);
            _newCastle.Burst(EffectStyles.Confetti with { Direction = (20, 160) }, 70);
        });
    }

    /// <summary>Adds a row with a value and its growth. The rows rise into place one after the other.</summary>
    void AddRow(string icon, string text, int value, int growth, string tip, string unit = "")
    {
        var index = _group.Children.Count;
        var row = Box(400, RowHeight, Image(icon, 38, 38).Left(4), Label(text, 22, width: 190, height: 34, align: Align.Left).Left(52),
            Number($"{value:#,0}{unit}", Palette.Ink, 90).Left(218),
            Number($"+{growth:#,0}{unit}", growth > 0 ? Palette.Leaf : Color.Transparent, 78).Left(318));
        row.AddTip(tip);
        _group.With(row.Top(index * RowHeight));
        row.Y -= RowWay;
        row.Alpha = 0;
        row.MoveBy(0, RowWay, RowTime, Ease.OutBack).Delay(index * RowDelay);
        row.FadeTo(1, RowTime).Delay(index * RowDelay);

        static Label Number(string number, Color color, float width) => Label(number, 24, color, width, 34, Align.Right);
    }
}
