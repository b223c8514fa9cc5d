using static Stage.Widgets;

namespace Tavrik.Game;

// The signs beside the stick: the effect of a tap, the combo, and bonuses from pets. They move if there are pets or a defender.
partial class IndicatorComponent
{
    SceneObject _stickSignIcon = null!;
    bool _hasPets;

    /// <summary>Moves the signs beside the stick, because the player's cards take their usual place.</summary>
    public void MakeRoomForPets()
    {
        _hasPets = true;
        StickNumGroup.At(211, 852);
        MakeRoomForMagicItems(false);
    }

    /// <summary>Moves the signs on the right of the stick below the magic items, or back to their usual places.</summary>
    public void MakeRoomForMagicItems(bool areShown)
    {
        // Below the row. There is less room above the cards, so everything is smaller, and the word is beside its sign.
        var top = BoardTop + 476;
        if (!_hasPets) ComboIndicator.At(276, areShown ? top : 612);
        else if (areShown)
        {
            PlaceStickSign(new(280, top, 164, 56), icon: new(-8, -7), text: new(58, 14), scale: 0.72f);
            ComboIndicator.At(388, top);
            UndoButton.At(446, top + 4).Sized(48, 48);
        }
        else
        {
            PlaceStickSign(new(280, 630, 104, 100), icon: new(17, 0), text: new(0, 74), scale: 1);
            ComboIndicator.At(388, 622);
            UndoButton.At(426, 648).Sized(60, 60);
        }
    }

    void PlaceStickSign(Rect place, Vector2 icon, Vector2 text, float scale)
    {
        StickSign.At(place.X, place.Y).Sized(place.Width, place.Height);
        _stickSignIcon.At(icon.X, icon.Y).Scale = new(scale);
        StickOperationText.At(text.X, text.Y);
    }

    /// <summary>Moves the signs around the board. The defender's pets are above the board, which is therefore lower.</summary>
    public void MakeRoomForDefender()
    {
        SettingButton.At(8, 8);
        ReplaySpeedButton.At(428, 142);
        DownIndicator.At(190, 620);
        AutoFillClosedIndicator.At(6, 168);
        _gains.At(84, 602);
        // The battle's time is below the goal, so the text is on the lower edge of the board. Replays show the attacker's name there, but
        // no time, so the text is below the goal, in two lines beside the defender's buffs.
        if (GamePlays.Setup.ShowDisplayName(PlayerSides.MySide))
        {
            (Combo.Wraps, Combo.FitsBox) = (true, false);
            Combo.Sized(104, 48).At(4, 130);
        }
        else Combo.Center(right: 13, down: 171);
        // A new size resets the colour.
        (Combo.FontSize, Combo.Color) = (20, Combo.Color);
    }

    SceneObject StickSide()
    {
        _stickSignIcon = Box(70, 70).At(17, 0);
        PopRotator = Image("Effects/Rays", 150, 150).Center().Hidden().Object;
        PierceIndicator = Sign("Icons/Hand");
        StickTouchIndicator = Sign("Icons/Sword");
        PopIndicator = Sign("Effects/Star");
        FullIndicator = Sign("Icons/Check");
        FinishIndicator = Sign("Icons/Check");
        FasterIndicator = Sign("Icons/Speed2");
        MatchCountIndicator = Image(null, 36, 44).At(52, -14).Hidden()
            .Object.Add(new RandomSprite("Digits/Combo_4", "Digits/Combo_5", "Digits/Combo_6", "Digits/Combo_7"));
        _stickSignIcon.With(PopRotator, PierceIndicator, StickTouchIndicator, PopIndicator, FullIndicator,
            FinishIndicator, FasterIndicator, MatchCountIndicator);

        return Box(PageWidth, PageHeight,
            DownIndicator = Image("Effects/Ring", 120, 120).At(190, 580).Hidden(),
            StickSign = Box(104, 100, _stickSignIcon,
                StickOperationText = Label("", 22, width: 104).Outlined().At(0, 74).Hidden()).At(121, 640)).Center();
    }

    /// <summary>Creates the display of a bonus from the player's pets. It is on the lower edge of the board's frame.</summary>
    static SceneObject Gain(string icon, Label text) => OnPill(Row(4, Image(icon, 24, 24), text)).Hidden();

    /// <summary>Puts a row on a dark pill, which stands out from the board's frame.</summary>
    public static SceneObject OnPill(SceneObject row)
    {
        row.Get<Flow>()!.Padding = new(12, 1, 14, 2);
        row.Add<Image>().Key = "Ui/Pill";
        return row;
    }

    static SceneObject Sign(string icon) =>
        Box(70, 70, Image("Effects/ComboBurst", 90, 80).Center(), Image(icon, 40, 40).Center()).Center().Hidden();

    SceneObject ComboBurst()
    {
        ComboIndicator = Box(108, 96, Image("Effects/ComboBurst", 112, 98).Center(),
            ComboNumber = Label("", 34).Outlined().Center(down: -8).Set(number => number.Color = Color.Rgb(0xFFE45A)),
            ComboWord = Label("", 22).Outlined().Center(down: 20)).Hidden();
        ComboIndicator.Rotation = 8;
        return ComboIndicator;
    }
}
