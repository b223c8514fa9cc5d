/*
 * Shows a battle between two other players, with the attacker on the left and the defender on the
 * right. `Build` makes the fixed elements once, and `UpdateDisplay` fills them from the replay and
 * has `SetListPet` lay out the cards of each side. Pressing a name asks for that player's profile,
 * and the round button plays the replay. Both read the row's data at the press.
 */
namespace Tavrik;

/// <summary>A battle between other players, with the pets of both sides and the attacker's stars.</summary>
public sealed class Gui_Item_TVBattleBehavior() : ViewBehaviour<BattleNotifyItem>(provideMe: false)
{
    /// <summary>
    /// Each group of cards is 10 from its edge, which leaves 440 - 2 * (10 + 200) = 20 between the
    /// two groups.
    /// </summary>
    const float Width = 440, Height = 192, CardsWidth = 200;

    readonly List<Image> _stars = [];

    public Label TitleL { get; private set; } = null!;
    public Label TitleR { get; private set; } = null!;
    public Label LevelAttack { get; private set; } = null!;
    public Label LevelDefend { get; private set; } = null!;
    public Image AttackProfessionIcon { get; private set; } = null!;
    public SceneObject CardGroupL { get; private set; } = null!;
    public SceneObject CardGroupR { get; private set; } = null!;
    public SceneObject TowerIconGroup { get; private set; } = null!;
    public Label TowerCount { get; private set; } = null!;
    public SceneObject AttackStar { get; private set; } = null!;

    /// <summary>A shield, which is shown if the defence has held.</summary>
    public Image DefendStatus { get; private set; } = null!;
    public Label Time { get; private set; } = null!;
    public Button RepalyBtn { get; private set; } = null!;

    protected override void Build()
    {
        // The stars have to exist before the frame is built, because the list is spread into the
        // row at that moment.
        for (var i = 0; i < 3; i++) _stars.Add(Image("Icons/Star", 32, 32));
        Frame(Width, Height, Skin.Row,
            Player(TitleL = Name(Align.Left), () => Data.Replay.PlayerId).At(14, 8),
            Player(TitleR = Name(Align.Right), () => Data.Replay.DefenderId).Right(14).Top(8),
            Image("Icons/Sword", 34, 34).Top(10),
            CardGroupL = Box(CardsWidth, 74).At(10, 44), CardGroupR = Box(CardsWidth, 74).Right(10).Top(44),
            Row(6, ChefLevel(LevelAttack = Label("", 22).Outlined()), AttackProfessionIcon = Image(null, 32, 32)).At(12, 126),
            RepalyBtn = IconButton("Icons/Play", Gui_Replay, Skin.Round).Sized(46, 46).Top(114).Id("TVItem_Replay", "NormalButton"),
            AttackStar = Row(-2, [.. _stars]).At(88, 126), DefendStatus = Image("Icons/Shield", 36, 36).At(104, 124),
            Time = Label("", 22, Palette.LanternEdge, 200, 26).Top(160),
            Row(6, TowerIconGroup = Row(2, Image("Pieces/Tower", 28, 28), TowerCount = Label("", 22, Palette.Ink)),
                ChefLevel(LevelDefend = Label("", 22).Outlined())).Right(12).Top(126));
    }

    protected override void UpdateDisplay()
    {
        // All that follows, except the time, comes from the replay, so a battle without one
        // changes nothing in the row.
        if (Data.Replay is not { } replay) return;
        TowerCount.Text = $"{replay.TowerCount}";
        TowerIconGroup.Active = replay.TowerCount > 0;
        SetListPet(replay.PlayerPets, CardGroupL, isRight: false);
        SetListPet(replay.DefenderPets, CardGroupR, isRight: true);
        (LevelAttack.Text, LevelDefend.Text) = ($"{replay.PlayerCharLevel}", $"{replay.DefenderCharLevel}");
        (TitleL.Text, TitleR.Text) = (replay.GetPlayerDisplayName(), replay.GetDefenderDisplayName());
        AttackProfessionIcon.Key = CardPictures.OfProfession(replay.PlayerProfession);
        // The shield and the stars occupy the same place. With 0 stars, the loop below hides each
        // star and only the shield remains. With 1 or more, the shield is hidden.
        DefendStatus.Active = replay.Star == 0;
        for (var i = 0; i < _stars.Count; i++) _stars[i].Active = i < replay.Star;
        Time.Text = DateTimeHelper.GetNowSpanString(Data.Time, DataCache.Now);
    }

    /// <summary>Shows small cards side by side. In a large deck, they overlap.</summary>
    void SetListPet(List<PlayerPetItem> pets, SceneObject group, bool isRight)
    {
        // The cards are produced anew at each update, so the earlier ones would otherwise stay
        // underneath.
        group.DestroyChildren();
        // The distance between the left edges of two cards. A small card is 56 wide, so 144 is
        // left for the steps. Three cards could have 72 each but get the limit of 58, which leaves
        // gaps of 2. Six cards get 144 / 5 = 28.8 and overlap. The inner `Max` prevents a division
        // by zero for a single card.
        var step = MathF.Min(58, (CardsWidth - Gui_Item_TVCardBehavior.SmallWidth) / MathF.Max(pets.Count - 1, 1));
        // Aligns the right group with its right edge. Three cards start at 200 - 56 - 2 * 58 = 28,
        // so the last one ends at 28 + 116 + 56 = 200. Six cards fill the width and start at 0.
        var left = isRight ? CardsWidth - Gui_Item_TVCardBehavior.SmallWidth - step * (pets.Count - 1) : 0;
        foreach (var (i, pet) in pets.Index())
        {
            var card = Produce<Gui_Item_TVCardBehavior>()!;
            card.PerformDisplay(pet);
            group.With(card.Shrunk().At(left + i * step, 0));
        }
    }

    /// <summary>
    /// Turns marks off, so that a player's name is shown as it is and can't change the look of the
    /// label. The size matches the box in `Player`.
    /// </summary>
    static Label Name(Align align)
    {
        var name = Label("", 24, Palette.Ink, 180, 32, align);
        name.Marks = false;
        return name;
    }

    /// <summary>A name that opens the player's profile.</summary>
    static SceneObject Player(Label name, Func<long> id) =>
        Box(180, 32, name.Fill(), PressArea(() => VuzMapper.Global.Get<IInfoCacheService>()?.ShowPlayerInfo(id())));

    static SceneObject ChefLevel(Label level) => Box(34, 34, Image("Cards/LevelCommon", 34, 34).Fill(), level.Center());

    void Gui_Replay() => LevelStarter.Watch(Data);
}
