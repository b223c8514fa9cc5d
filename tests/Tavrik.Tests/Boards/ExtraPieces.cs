/*
 * Supplies piece definitions as XML text in one constant, with a Piece section of Kind elements
 * followed by a PieceGroup section. Nothing is parsed here, so a slip in the markup shows only
 * when a reader loads the string. PieceConductTests keeps a shorter list of its own with some of
 * the same keys, and a change here does not reach those tests.
 */
namespace Tavrik.Tests.Boards;

/// <summary>Kinds of pieces that the game supports, although no level uses them yet.</summary>
static class ExtraPieces
{
    /// <summary>
    /// Keys tie the entries together, so rename a kind wherever it is named. CloneTarget of Mold,
    /// Sprout and Imp each points back at the kind's own key, and the group Herbs lists Piece_Herb1
    /// and Piece_Herb2. Piece_Butter leaves Piece_Corn behind, which this text does not define, so
    /// whoever loads it needs that kind from elsewhere. The raw literal drops the indentation of
    /// its closing quotes from each line, so no line may start further left than they do.
    /// </summary>
    public const string Text = """
        <data>
          <Piece>
            <Kind Key="Piece_ChainRight" Layer="Direction" SpecialType="DirectionChain" Direction="Dir_Right"/>
            <Kind Key="Piece_ChainLeft" Layer="Direction" SpecialType="DirectionChain" Direction="Dir_Left"/>
            <Kind Key="Piece_ChainUp" Layer="Direction" SpecialType="DirectionChain" Direction="Dir_Up"/>
            <Kind Key="Piece_ChainDown" Layer="Direction" SpecialType="DirectionChain" Direction="Dir_Down"/>
            <Kind Key="Piece_SliderRight" Layer="Direction" SpecialType="DirectionSlider" Direction="Dir_Right" DirectionSource="Dir_Right"/>
            <Kind Key="Piece_SliderDown" Layer="Direction" SpecialType="DirectionSlider" Direction="Dir_Down" DirectionSource="Dir_Down"/>
            <Kind Key="Piece_Exit" Layer="Down" IsBottom="True"/>

            <Kind Key="Piece_Mold" Layer="Main" CloneMode="EmptyAll4" CloneTarget="Piece_Mold"/>
            <Kind Key="Piece_Sprout" Layer="Main" CloneMode="EmptyNeignborOne" CloneTarget="Piece_Sprout"/>
            <Kind Key="Piece_Imp" Layer="Main" CloneMode="Random" CloneTarget="Piece_Imp"/>
            <Kind Key="Piece_Magnet" Layer="Main" DoSwapAction="True"/>
            <Kind Key="Piece_Freezer" Layer="Main" FoodFreeze="True"/>
            <Kind Key="Piece_Butter" Layer="Main" CanPop="True" PopByHeat="True" PopByHeatReplacement="Piece_Corn"/>
            <Kind Key="Piece_Fuse" Layer="Main" StepLife="2" StepLifeTurnSmall="True"/>
            <Kind Key="Piece_Stake" Layer="Main" SpecialType="Stake" ClickInteraction="True"/>
            <Kind Key="Piece_Herb1" Layer="Main" IsPlant="True"/>
            <Kind Key="Piece_Herb2" Layer="Main" IsPlant="True"/>
            <Kind Key="Piece_Seedling" Layer="Main" SpecialType="Seedling" CanPop="True"/>
            <Kind Key="Piece_Pond" Layer="Down" SpecialType="Water" CanPop="True"/>
            <Kind Key="Piece_Plate" Layer="Down" Sizer="Small"/>
            <Kind Key="Piece_Anvil" Layer="Down" Attack="2"/>
            <Kind Key="Piece_Kettle" Layer="Down" MakeFloating="True"/>
            <Kind Key="Piece_Fan" Layer="Down" RandomFan="True"/>
            <Kind Key="Piece_Tray" Layer="Down" SpecialType="PlaceButton" ClickInteraction="True"/>
            <Kind Key="Piece_Bell" Layer="Main" SpecialType="DeliverButton" ClickInteraction="True"/>
            <Kind Key="Piece_Press" Layer="Main" SpecialType="SmallButton" ClickInteraction="True"/>
            <Kind Key="Piece_Wheel" Layer="Main" SpecialType="RotationButton" ClickInteraction="True" RotationMode="Clockwise"/>
          </Piece>
          <PieceGroup>
            <Group Key="Herbs"><Pieces><Piece>Piece_Herb1</Piece><Piece>Piece_Herb2</Piece></Pieces></Group>
          </PieceGroup>
        </data>
        """;
}
