/*
 * Quest conditions for dishes and rainbows that are made, and for dishes that blast. EventKeys
 * names the events that matter, and the CheckCondition of PieceCondition turns each event's piece
 * into 1 or 0 through Counts. The way a piece was made is known only from the event, so the intent
 * selects events and Counts looks at nothing but the piece.
 */
namespace Tavrik.Model;

[Record("6c3fd6e5-b277-4faa-a60d-c965e0aaf1da", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_CreateDish : PieceCondition
{
    public PetFoodType Food;

    /// <summary>Whether only cross dishes count.</summary>
    public bool CrossDish;

    /// <summary>
    /// An intent other than the three named in EventKeys accepts all three ways of making a dish.
    /// </summary>
    public MakeIntent Intent;

    public override IEnumerable<string> EventKeys => Intent switch
    {
        MakeIntent.MatchInStick => [GuiTypes.DishMadeInStick],
        MakeIntent.MatchInBoard => [GuiTypes.DishMadeInBoard],
        MakeIntent.Skill => [GuiTypes.DishMadeInSkill],
        _ => [GuiTypes.DishMadeInStick, GuiTypes.DishMadeInBoard, GuiTypes.DishMadeInSkill],
    };

    /// <summary>
    /// IsFood is the base class's test of the food index, not the piece's property. With index 0, a
    /// dish doesn't count even for PetFoodType.Any.
    /// </summary>
    protected override bool Counts(QuorlPiece piece) =>
        IsFood(piece, Food) && piece.IsCompondDish && (!CrossDish || piece.CompondDishType == DishTypes.Cross);

    protected override object[] GetTextArguments(int valueMax) =>
        [Intent.GetDescriptionFormat(QuorlHelper.GetDishName(Food, CrossDish))];
}

[Record("c225ac38-a406-42a5-8c5c-39c7169abc1e", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_CreateRainbow : PieceCondition
{
    public MakeIntent Intent;

    /// <summary>
    /// Follows the same scheme as for dishes, with the rainbow's own events.
    /// </summary>
    public override IEnumerable<string> EventKeys => Intent switch
    {
        MakeIntent.MatchInStick => [GuiTypes.RainbowMadeInStick],
        MakeIntent.MatchInBoard => [GuiTypes.RainbowMadeInBoard],
        MakeIntent.Skill => [GuiTypes.RainbowMadeInSkill],
        _ => [GuiTypes.RainbowMadeInStick, GuiTypes.RainbowMadeInBoard, GuiTypes.RainbowMadeInSkill],
    };

    protected override bool Counts(QuorlPiece piece) => piece.IsRainbow;
    protected override object[] GetTextArguments(int valueMax) => [Intent.GetDescriptionFormat(ClientText.Rainbow)];
}

[Record("bce475a1-9a1d-4c9e-a203-7e6d591194c6", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_BlastDish : PieceCondition
{
    /// <summary>Whether only cross dishes count.</summary>
    public bool CrossDish;

    public override IEnumerable<string> EventKeys => [GuiTypes.DishBlast];

    /// <summary>
    /// A compound dish is judged by its own type, any other piece by its kind's type. None in the
    /// chosen one means that the piece doesn't count; a line dish counts only while CrossDish is
    /// false.
    /// </summary>
    protected override bool Counts(QuorlPiece piece) =>
        (piece.IsCompondDish ? piece.CompondDishType : piece.Info.DishType) is not DishTypes.None and var type
        && (!CrossDish || type == DishTypes.Cross);

    protected override object[] GetTextArguments(int valueMax) => [QuorlHelper.GetDishName(CrossDish)];
}
