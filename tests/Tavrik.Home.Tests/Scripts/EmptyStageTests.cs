using System.Reflection;
using Halvex;
using TavrikScripts.Functions;

namespace Tavrik.Tests.Scripts;

public class EmptyStageTests : StageTest
{
    // A level that doesn't exist is a mistake, and the script hears of it.
    static readonly string[] _needing = [nameof(GuiFunction.StartCustomLevel)];

    // What they find needs nobody: the text itself, or what holds until somebody says otherwise.
    static readonly string[] _finding = [nameof(GuiFunction.TrimPrefix), nameof(GuiFunction.GetClientText),
        nameof(GuiFunction.GetClientDescription),
        nameof(GuiFunction.GetClientTextFormat), nameof(GuiFunction.GetClientGlobalTriggerEnabled)];

    /// <summary>Scripts needn't ask what is on the stage, or who is logged in.</summary>
    [Fact]
    public void WithoutAnythingToActOnNoFunctionFailsOrFindsAnything()
    {
        foreach (var function in typeof(GuiFunction).GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
        {
            if (_needing.Contains(function.Name)) continue;
            object?[] arguments = [.. function.GetParameters().Select(static parameter => AnyValue(parameter.ParameterType))];
            var result = function.Invoke(null, arguments);
            Theatre.Step(2);
            if (!_finding.Contains(function.Name))
                Assert.True(result is null or false or 0 || result.Equals(default(System.Numerics.Vector3)), $"{function.Name}: {result}");
        }
    }

    static object? AnyValue(Type type) =>
        type == typeof(string) ? "Nobody" : type == typeof(string[]) ? Array.Empty<string>()
        : type == typeof(FunctionContext) ? new FunctionContext("Nothing") : Activator.CreateInstance(type);
}
