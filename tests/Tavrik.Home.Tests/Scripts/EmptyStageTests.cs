using System.Reflection;
using Halvex;
using TavrikScripts.Functions;

namespace Tavrik.Tests.Scripts;

public class EmptyStageTests : StageTest
{
    // These functions return something even here: the text itself, or a default value.
    static readonly string[] _finding = [nameof(GuiFunction.TrimPrefix), nameof(GuiFunction.GetClientText),
        nameof(GuiFunction.GetClientDescription),
        nameof(GuiFunction.GetClientTextFormat), nameof(GuiFunction.GetClientGlobalTriggerEnabled)];

    /// <summary>Scripts can call any function without checking first what is on the stage and whether a player is logged in.</summary>
    [Fact]
    public void WithoutAnythingToActOnNoFunctionFailsOrFindsAnything()
    {
        foreach (var function in typeof(GuiFunction).GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
        {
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
