/*
 * Quest conditions about pets and their energy. Their events don't carry pieces, so they implement
 * CheckCondition themselves instead of using PieceCondition. The result is how much one event
 * counts: 1 for a defeat or a stick, and the event's own amount for energy.
 */
namespace Tavrik.Model;

[Record("0eb8cb3a-f9ed-42a3-bc9d-5c906d4e2a73", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_DefeatPet : ClientQuestCondition
{
    public override IEnumerable<string> EventKeys => [GuiTypes.DefenderPetDefeated];
    /// <summary>
    /// The event alone is enough; its value isn't examined.
    /// </summary>
    public override int CheckCondition(FunctionContext context) => 1;
}

/// <summary>Counts the energy that the player's pets gain.</summary>
[Record("526f6723-5e59-46c2-9164-e25524c7eb2d", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_AddFoodEnergy : ClientQuestCondition
{
    public override IEnumerable<string> EventKeys => [GuiTypes.AttackerAddFoodEnergy];
    public override int CheckCondition(FunctionContext context) => GetAmount(context);

    /// <summary>
    /// Null becomes 0 and negative amounts are cut to 0, so an event can't lower the count: 5 gives
    /// 5, and -3 gives 0. A value that can't be converted to an int throws.
    /// </summary>
    internal static int GetAmount(FunctionContext context) => Math.Max(0, Convert.ToInt32(context.Value));
}

/// <summary>Counts the energy balls that the player spends on skills.</summary>
[Record("6391c92b-4917-41a0-82c1-56004f010bd7", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_UseEnergyBall : ClientQuestCondition
{
    public override IEnumerable<string> EventKeys => [GuiTypes.AttackerUseEnergyBall];
    public override int CheckCondition(FunctionContext context) => ClientCondition_AddFoodEnergy.GetAmount(context);
}

/// <summary>Counts pets that the player uses as sticks.</summary>
[Record("b5f60222-9d20-48a1-b9a8-9cb7607096bc", Family = typeof(ModelClientFormatter))]
public partial class ClientCondition_EquipStick : ClientQuestCondition
{
    public override IEnumerable<string> EventKeys => [GuiTypes.AttackerBuffCreated];
    /// <summary>
    /// The event is about buffs in general, so those without a pet, or with a pet that isn't a
    /// stick, give 0.
    /// </summary>
    public override int CheckCondition(FunctionContext context) =>
        context.Value is QuorlBuff { PetItem: { } pet } && pet.GetIsStick() ? 1 : 0;
}
