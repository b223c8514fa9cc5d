using Tavrik;

namespace TavrikScripts.Functions;

// Effects for stories and lessons.
partial class GuiFunction
{
    /// <summary>Shows how the skewer gets better.</summary>
    public static void ShowStickUpgrade(FunctionContext? ctx) => Rexes.TutorialShowStickUpgrade.Invoke();

    /// <summary>Shows a picture on the whole page.</summary>
    public static void SetScenarioImage(FunctionContext? ctx, string name) => View<ScenarioPanel>()?.SetImage(name);

    public static void CloseScenarioImage(FunctionContext? ctx) => View<ScenarioPanel>()?.CloseImage();

    public static void CharacterAbilityUnlockEffect(FunctionContext? ctx, CharacterAbilities ability, float delay) =>
        Rexes.CharacterAbilityUnlockEffect.Invoke(ability, delay);

    /// <summary>Removes the player's area from the board.</summary>
    public static void RemoveAllAttackArea(FunctionContext? ctx) => View<QuorlBoard>()?.RemoveAllAttackArea();
}
