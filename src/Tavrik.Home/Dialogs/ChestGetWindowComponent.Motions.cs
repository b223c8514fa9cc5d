/*
 * PutIntoChest hides the cards and shakes the chest, and ShowOpenChest opens it. Then FlyOut
 * presents one card at a time and LayDown puts it below, until GatherAll arranges all of them. A
 * quick opening uses TakeOut for every card and goes straight to GatherAll. Sizes and places
 * depend on the number of cards, so the list must be complete before the first of these calls.
 */
namespace Tavrik;

// The motions of the chest and the cards. The window never waits for them to end. Positions are relative to the middle
// of the page, with y counting upwards.
partial class ChestGetWindowComponent
{
    const int CardsInRow = 5;
    const float CardWidth = 90, RowHeight = 106, LaidSize = 0.82f, LayingTime = 0.3f;
    const float ShownSize = 2.2f, ShownPlace = 223, GatheredWidth = 470, GatheredHeight = 290;

    /// <summary>
    /// Rounds up: 5 cards need one row, 6 need two. An empty list also counts as one row, which
    /// keeps the division in RowsSize valid.
    /// </summary>
    int Rows => Math.Max(1, (_cards.Count + CardsInRow - 1) / CardsInRow);

    // If there are two rows, the chest is smaller. If there are more, the cards are smaller, too.
    float ChestSize => Rows == 1 ? 1 : 0.62f;
    float ChestPlace => Rows == 1 ? -117 : -78;
    /// <summary>
    /// Up to two rows keep the full size. Three rows shrink to 2/3 and four to 1/2, so together
    /// they take no more height than two.
    /// </summary>
    float RowsSize => Math.Min(1, 2f / Rows);

    Vector2 GetLaidPlace(int index)
    {
        // Columns run from -2 to 2 around the middle. With two rows, index 7 is row 1, column 0,
        // and lies at (0, -189 - 106) = (0, -295).
        var (row, column) = (index / CardsInRow, index % CardsInRow - CardsInRow / 2);
        return new(column * CardWidth * RowsSize, (Rows == 1 ? -275 : -189) - row * RowHeight * RowsSize);
    }

    void PutIntoChest(float shakingTime)
    {
        foreach (var (_, card) in _cards) _cardContainer.With(card.Hidden());
        _chest.Key = ResPathHelper.GetChestQualityPath(_quality, QualityResState.close);
        _chest.Object.Position = new(0, ChestPlace, 0);
        _chest.Object.Scale = new(ChestSize);
        _chest.Active = true;
        _chest.Shake(9, shakingTime, vibrato: 14);
        _chest.ShakeTurn(5, shakingTime, vibrato: 9, fades: false);
        // The light escapes from the chest before it opens.
        _glow.Active = true;
        // The glow may still be moving from an earlier reward, which would disturb the values set
        // next.
        _glow.StopMotions(MotionKinds.All);
        _glow.Object.Position = new(0, ChestPlace, 0);
        (_glow.Object.Scale, _glow.Object.Alpha) = (new(0.5f), 0);
        _glow.ScaleTo(ChestSize, shakingTime, Ease.InQuad);
        _glow.FadeTo(1, shakingTime, Ease.InQuad);
    }

    void ShowOpenChest()
    {
        _chest.StopMotions();
        _chest.Key = ResPathHelper.GetChestQualityPath(_quality, QualityResState.open);
        _chest.Object.Scale = new(ChestSize);
        _light.Shine();
        _glow.ScaleTo(ChestSize * 1.4f, 0.12f).Then(() => _glow.ScaleTo(ChestSize, 0.5f));
        _glow.FadeTo(0.6f, 0.6f);
        _chest.Burst(EffectStyles.Stars, 20, 1.6f);
    }

    void FlyOut(ChestCardComponent card, RareValue rare)
    {
        // Two passes, there and back, so the chest ends at its normal size.
        _chest.ScaleTo(ChestSize * 1.2f, 0.1f).Loop(2, Repeat.BackAndForth);
        card.Active = true;
        card.TurnOver(faceUp: false);
        // Starts a little above the middle of the chest. The offset shrinks with the chest: -117 +
        // 40 = -77 for one row, -78 + 24.8 = -53.2 for more.
        card.Object.Position = new(0, ChestPlace + 40 * ChestSize, 0);
        card.Object.Scale = default;
        card.MoveTo(0, ShownPlace, 0.3f, Ease.OutBack);
        // Turns the card by narrowing it to no width, swapping the sides while nothing is visible,
        // and widening it again. The front appears after 0.3 + 0.08 seconds.
        card.ScaleTo(ShownSize, 0.3f).Then(() => card.ScaleX(0, 0.08f, Ease.InQuad).Then(() =>
        {
            card.TurnOver(faceUp: true);
            card.ScaleX(ShownSize, 0.2f, Ease.OutBack);
            card.Burst(EffectStyles.Stars, rare == RareValue.Normal ? 12 : 30, 2);
            if (rare >= RareValue.Epic) card.Burst(EffectStyles.Confetti with { Direction = (20, 160) }, 60);
        }));
    }

    /// <summary>
    /// Leaves the card face up in the chest with size 0. GatherAll has to follow, since its motion
    /// makes the card grow.
    /// </summary>
    void TakeOut(ChestCardComponent card)
    {
        card.Active = true;
        card.TurnOver(faceUp: true);
        card.Object.Position = new(0, ChestPlace + 40 * ChestSize, 0);
        card.Object.Scale = default;
    }

    void LayDown(int index)
    {
        var card = _cards[index].Card;
        // The player may press while the card is still flying or turning. Stopping it could leave
        // it face down or without width, so side and size are set again before it moves.
        card.StopMotions();
        card.TurnOver(faceUp: true);
        card.Object.Scale = new(ShownSize);
        Move(card, GetLaidPlace(index), LaidSize * RowsSize, LayingTime);
    }

    /// <summary>Shows all cards together at the end, as large as possible.</summary>
    void GatherAll()
    {
        // The next press ends the window or offers the additional reward.
        _nextAction = End;
        var columns = Math.Min(_cards.Count, CardsInRow);
        // Each card takes a cell of 104 by 128, and the tighter direction decides. Three cards
        // give 470 / 312 = 1.51, seven give 470 / 520 = 0.90. With no cards, the division by zero
        // yields infinity, so the limit of 1.6 applies.
        var size = MathF.Min(1.6f, MathF.Min(GatheredWidth / (columns * 104), GatheredHeight / (Rows * 128)));
        foreach (var (index, (reward, card)) in _cards.Index())
        {
            card.Object.AddTip(reward);
            // The last row may be shorter and is centred on its own. Of 7 cards, indexes 5 and 6
            // form a row of two, at -0.5 and 0.5 cells from the middle and half a cell below it.
            var cardsHere = Math.Min(CardsInRow, _cards.Count - index / CardsInRow * CardsInRow);
            var place = new Vector2(index % CardsInRow - (cardsHere - 1) / 2f, (Rows - 1) / 2f - index / CardsInRow);
            Move(card, new(place.X * 104 * size, ShownPlace + place.Y * 128 * size), size, 0.35f, Ease.OutBack);
        }
        _nextButton.Text = ClientText.ButtonText_OK;
    }

    static void Move(ChestCardComponent card, Vector2 place, float size, float seconds, Ease ease = Ease.OutQuad)
    {
        card.MoveTo(place.X, place.Y, seconds, ease);
        card.ScaleTo(size, seconds, ease);
        // Small cards need larger numbers.
        card.CardNum.ScaleTo(1.3f, seconds);
    }
}
