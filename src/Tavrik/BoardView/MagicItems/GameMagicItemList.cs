/*
 * Builds five item buttons side by side and connects each to the component that uses its item.
 * Build calls Item once per place, and Item puts the button, its GameMagicItem and the item
 * component on one object, where the component looks up its data. Names and numbers stay blank
 * until GameItemDisplay reads them from the player's data, and it must be called again after a
 * change. Presses go to GUI_UseMagic, except for the mixing item, which goes through UseMagicItem
 * here.
 */
using static Stage.Widgets;

namespace Tavrik.Game;

/// <summary>The row of magic items. Items for a single cell are grey, because the player can't choose a cell yet.</summary>
public sealed class GameMagicItemList : VuzBehaviour
{
    const float Size = 42, IconSize = 32, Spacing = 2, Lift = 10;

    static readonly Skin _slot = new("Ability/Slot") { Sound = Skin.Button.Sound };

    public ClearStickComponent ClearStick { get; private set; } = null!;
    public ClearOneComponent ClearOne { get; private set; } = null!;
    public PieceRandomComponent AllPieceRandom { get; private set; } = null!;
    public AddStepComponent AddStep { get; private set; } = null!;
    public ClearKindComponent ClearKind { get; private set; } = null!;

    /// <summary>Shows how many of each item the player has now.</summary>
    public void GameItemDisplay()
    {
        // The properties are filled by Build, so this must not run before it.
        foreach (var item in (ReadOnlySpan<MagicBaseComponent>)[ClearStick, ClearOne, AllPieceRandom, AddStep, ClearKind])
            item.MagicItem.MagicItemDisplay();
    }

    /// <summary>
    /// Gives null for a type without a button in this row, so callers with an arbitrary type must
    /// check.
    /// </summary>
    public MagicBaseComponent? GetMagicItem(MagicItemTypes type) => type switch
    {
        MagicItemTypes.ClearStick => ClearStick,
        MagicItemTypes.ClearOne => ClearOne,
        MagicItemTypes.ClearKind => ClearKind,
        MagicItemTypes.AddStep => AddStep,
        MagicItemTypes.AllPieceRandom => AllPieceRandom,
        _ => null,
    };

    /// <summary>Lifts an item out of the row, or puts it back.</summary>
    public void SetItemHighLight(MagicItemTypes type, bool highLight) =>
        GetMagicItem(type)?.MoveY(highLight ? Lift : 0, 0.1f, Ease.OutBack);

    /// <summary>Uses an item that needs no aim, unless a window is open.</summary>
    public void UseMagicItem(MagicItemTypes type, bool anyWindowOpen)
    {
        // The "or" parts form one pattern, so the window check covers all three types. Each has an
        // arm in GetMagicItem, hence the "!". ClearStick skips its own dialog on this path.
        if (!anyWindowOpen && type is MagicItemTypes.AllPieceRandom or MagicItemTypes.AddStep or MagicItemTypes.ClearStick)
            GetMagicItem(type)!.UseMagicItem();
    }

    protected override void Build()
    {
        // Five buttons and four gaps: 5 * 42 + 4 * 2 = 218 wide.
        Object.Size = new(5 * Size + 4 * Spacing, Size);
        ClearStick = Item<ClearStickComponent>(0, MagicItemTypes.ClearStick);
        AddStep = Item<AddStepComponent>(1, MagicItemTypes.AddStep);
        AllPieceRandom = Item<PieceRandomComponent>(2, MagicItemTypes.AllPieceRandom);
        ClearOne = Item<ClearOneComponent>(3, MagicItemTypes.ClearOne);
        ClearKind = Item<ClearKindComponent>(4, MagicItemTypes.ClearKind);
    }

    T Item<T>(int place, MagicItemTypes type) where T : MagicBaseComponent, new()
    {
        // Places are 44 apart, so the last button starts at 176 and ends at 218, the full width of
        // the row.
        var button = Button("", null, _slot, Size, Size).At(place * (Size + Spacing), 0).Id($"MagicItem_{type}", "NormalButton");
        var (name, number) = (Label("", 22).Outlined().Center(down: -40).Hidden(), Label("", 22).Outlined().Center(right: 13, down: 12));
        button.Content.With(Image($"Items/{type}", IconSize, IconSize).Center());
        Object.With(button.Object.With(name, number));
        // Must be on the same object as the item component, which finds its type and number
        // through it.
        button.Object.Add(new GameMagicItem { MagicType = type, Name = type.GetText(), SkillNameText = name, CardNumText = number });
        var item = button.Object.Add<T>();
        button.Entered += () => name.Active = true;
        button.Left += () => name.Active = false;
        // Aimed items get no click handler at all. The mixing item needs its own branch because
        // its GUI_UseMagic is empty; a missing window manager counts as no open window.
        if (item is ClearCellComponent) (button.Interactable, button.Grey) = (false, true);
        else if (item is PieceRandomComponent)
            button.Clicked += () => UseMagicItem(type, Get<WindowManagerComponent>()?.IsAnyWindowPopped == true);
        else button.Clicked += item.GUI_UseMagic;
        return item;
    }
}
