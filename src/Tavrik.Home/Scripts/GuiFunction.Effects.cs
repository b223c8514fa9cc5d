using Tavrik;

namespace TavrikScripts.Functions;

// What stories and lessons show once.
public static partial class GuiFunction
{
    /// <summary>Shows the stick growing.</summary>
    public static void ShowStickUpgrade(FunctionContext? ctx) => Rexes.TutorialShowStickUpgrade.Invoke();

    /// <summary>Shows a picture over the whole page.</summary>
    public static void SetScenarioImage(FunctionContext? ctx, string name) => View<ScenarioPanel>()?.SetImage(name);

    public static void CloseScenarioImage(FunctionContext? ctx) => View<ScenarioPanel>()?.CloseImage();

    public static void CharacterAbilityUnlockEffect(FunctionContext? ctx, CharacterAbilities ability, float delay) =>
        Rexes.CharacterAbilityUnlockEffect.Invoke(ability, delay);

    /// <summary>Takes the player's part of the board away.</summary>
    public static void RemoveAllAttackArea(FunctionContext? ctx) => View<QuorlBoard>()?.RemoveAllAttackArea();
}
