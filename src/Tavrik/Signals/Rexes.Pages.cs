namespace Tavrik;

// The pages of the main screen.
partial class Rexes
{
    public static readonly VuzProperty<string?> CustomCastle = new(VuzTree.Global, "Gui.CustomCastle");
    /// <summary>
    /// Shares its path with GuiSwapPet and differs from it only in its arguments. If both had the
    /// same type arguments, nothing would keep their listeners apart.
    /// </summary>
    public static readonly VuzAction<string> GuiEquipPet = new(VuzTree.Global, "Gui.EquipPet");

    /// <summary>This has the same path as <see cref="GuiEquipPet"/>. Listeners only receive the action that has their arguments.</summary>
    public static readonly VuzAction<int, string> GuiSwapPet = new(VuzTree.Global, "Gui.EquipPet");

    public static readonly VuzAction<int> GuiSwapEquipPetToIndex = new(VuzTree.Global, "Gui.GuiSwapEquipPetToIndex");
    public static readonly VuzProperty<string?> FocusingPetCard = new(VuzTree.Global, "Gui.FocusingPetCard");
    public static readonly VuzAction<int> GuiCookHotpot = new(VuzTree.Global, "Gui.GuiCookHotpot");
    public static readonly VuzPropertyCached<bool> DisableHotpotLostNotice = new(VuzTree.Global, "Gui.DisableHotpotLostNotice");
    public static readonly VuzAction GuiOpenIsland = new(VuzTree.Global, "Gui.GuiOpenIsland");
    public static readonly VuzAction GuiBackHomePage = new(VuzTree.Global, "Gui.BackHomePage");
    public static readonly VuzAction GuiOpenCastlePage = new(VuzTree.Global, "Gui.OpenCastlePage");
    public static readonly VuzAction<GameSystemEnum> GuiHighlightGameSystem = new(VuzTree.Global, "Gui.HighlightGameSystem");
    /// <summary>
    /// Takes a plain int rather than a PageId, so the compiler doesn't check the page. As numbers,
    /// the members of PageId run from Home, 0, to Guild, 4.
    /// </summary>
    public static readonly VuzAction<int> GuiMoveToPage = new(VuzTree.Global, "Gui.MoveToPage");
    public static readonly VuzAction GuiTweenToSeasonActivity = new(VuzTree.Global, "Gui.GuiTweenToSeasonActivity");
    public static readonly VuzAction GuiTweenToHotpot = new(VuzTree.Global, "Gui.GuiTweenToHotpot");
    public static readonly VuzAction GuiTweenToHotpotSlow = new(VuzTree.Global, "Gui.GuiTweenToHotpotSlow");
    public static readonly VuzAction GuiCheckTweenToHotpot = new(VuzTree.Global, "Gui.GuiCheckTweenToHotpot");
    public static readonly VuzAction GuiScaleUpHotpot = new(VuzTree.Global, "Gui.GuiScaleUpHotpot");
    public static readonly VuzAction RequestStartChallenge = new(VuzTree.Global, "Gui.RequestStartChallenge");
    /// <summary>
    /// The path lacks the Recover of the field name. UpdateVitality is a separate action that
    /// carries no value.
    /// </summary>
    public static readonly VuzAction<float> UpdateVitalityRecoverProgress = new(VuzTree.Global, "Gui.UpdateVitalityProgress");
    public static readonly VuzAction UpdateVitality = new(VuzTree.Global, "Gui.UpdateVitality");
    public static readonly VuzAction<CharacterAbilities, float> CharacterAbilityUnlockEffect =
        new(VuzTree.Global, "Gui.CharacterAbilityUnlockEffect");
    public static readonly VuzAction<CardProfession, float> ProfessionUnlockEffect = new(VuzTree.Global, "Gui.ProfessionUnlockEffect");
    /// <summary>
    /// No starting value is passed. The zero value of LevelSortModes is All, its first member, so a
    /// member placed before All would take over that value.
    /// </summary>
    public static readonly VuzPropertyCached<LevelSortModes> LevelSortMode = new(VuzTree.Global, "Gui.LevelPage.LevelSortMode");
    public static readonly VuzPropertyCached<bool> SubPageShowing = new(VuzTree.Global, "Gui.LevelPage.SubPageShowing");
    public static readonly VuzPropertyCached<bool> ShowLevelKeyText = new(VuzTree.Global, "Gui.LevelPage.ShowLevelKeyText");
    public static readonly VuzAction<string> StartLevel = new(VuzTree.Global, "Gui.LevelPage.StartLevel");
    public static readonly VuzProperty<int> ShopPageTodoCount = new(VuzTree.Global, "Todo.ShopPage");
    public static readonly VuzProperty<int> MainPageTodoCount = new(VuzTree.Global, "Todo.MainPage");
    public static readonly VuzProperty<int> CardPageTodoCount = new(VuzTree.Global, "Todo.CardPage");
    public static readonly VuzProperty<int> GuildPageTodoCount = new(VuzTree.Global, "Todo.GuildPage");
    public static readonly VuzProperty<int> LevelPageTodoCount = new(VuzTree.Global, "Todo.LevelPage");
    /// <summary>
    /// PageId has no member for the season, so a PageId can't stand for this count as it can for
    /// the other five.
    /// </summary>
    public static readonly VuzProperty<int> SeasonPageTodoCount = new(VuzTree.Global, "Todo.SeasonPage");
}
