namespace Tavrik.Game;

// Shows the flying numbers for points, and plays the sound that rises in pitch with the combo.
partial class BoardComponent
{
    const int HighestTone = 20;

    static readonly Color _gold = Color.Rgb(0xFFE45A);

    SceneObject? _stepDamage;

    public void CreatePopScore(int u, int v, int value) => CreatePopScore(GetPiecePositionCenter(u, v, true), value);
    public void CreatePopScore(Vector3 position, int value) => ShowNumber(position, value, 38, _gold);
    public void CreateAdditionalPopScore(int u, int v, int value) => CreateAdditionalPopScore(GetPiecePositionCenter(u, v, true), value);
    public void CreateAdditionalPopScore(Vector3 position, int value) => ShowNumber(position, value, 26, Palette.Paper);
    public void PopScoreAtOriginPosition(OriginPositionTypes type, PlayerSides side, int value) =>
        CreateAdditionalPopScore(GetOriginPosition(type, side, true), value);
    public void CreateTargetPopScore(int u, int v, int value) => CreateTargetPopScore(GetPiecePositionCenter(u, v, true), value);
    public void CreateTargetPopScore(Vector3 position, int value) => ShowNumber(position, value, 30, Palette.Lantern);
    public void CreateReduceHpPop(int u, int v, int value) => CreateReduceHpPop(GetPiecePositionCenter(u, v, true), value);

    public void CreateReduceHpPop(Vector3 position, int value)
    {
        if (value != 0) ShowNumber(position, -Math.Abs(value), 34, Palette.Chilli);
    }

    /// <summary>
    /// Shows the damage to the steps and their shield in this turn. A single attack can take most of the steps, so the number
    /// stays longer than others, below the remaining steps. It replaces the number of the previous attack.
    /// </summary>
    public void CreateReduceStepPop(int value)
    {
        if (value == 0 || !Theatre.IsWatched) return;
        _stepDamage?.Destroy();
        _stepDamage = PopScoreComponent.Create(40, Palette.Chilli, -1.05f, 1.8f, onPill: true);
        Show(_stepDamage, Indicator.StepDisplay.WorldPosition, -Math.Abs(value));
    }

    void ShowNumber(Vector3 position, int value, float size, Color color)
    {
        if (Theatre.IsWatched) Show(PopScoreComponent.Create(size, color, 0.9f, 0.55f), MakeRoom(position), value);
    }

    void Show(SceneObject number, Vector3 position, int value)
    {
        number.Parent = PopScoreSpace;
        number.WorldPosition = position;
        number.Get<PopScoreComponent>()!.ScoreText.Text = $"{value:#,0}";
    }

    /// <summary>Returns a free position above the numbers that are already shown there, so that they don't overlap.</summary>
    Vector3 MakeRoom(Vector3 position)
    {
        position.X = Math.Clamp(position.X, Camera.View.Left + 1, Camera.View.Right - 1);
        foreach (var other in PopScoreSpace.Children)
        {
            var way = position - other.WorldPosition;
            if (MathF.Abs(way.X) < 1.2f && MathF.Abs(way.Y) < 0.5f) position.Y = other.WorldPosition.Y + 0.55f;
        }
        return position;
    }

    public void PlaySound_Compo()
    {
        var combo = BoardMain.StatsRound.Combo;
        Indicator.SetComboNumber(combo);
        if (!Theatre.IsWatched) return;
        // Beyond the highest note, a middle one is repeated.
        var tone = combo < 1 ? 1 : combo <= HighestTone ? combo : 8;
        Rexes.PlaySound.Invoke($"Game_Pop{tone}");
    }
}
