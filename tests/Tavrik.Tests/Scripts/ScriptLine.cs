using Halvex;
using Halvex.Extensions;
using Halvex.Extensions.JavaScript;

namespace Tavrik.Tests.Scripts;

/// <summary>Runs a single line of script on the board.</summary>
static class ScriptLine
{
    /// <returns>The value of the line. Numbers are converted to integers.</returns>
    public static object? Run(string line)
    {
        var script = new JsController(JsControllerManager.Environment, $$"""
            const Game = GetType("TavrikScripts.Functions.GameFunction");
            function DoAction(context) {
                const value = ({{line}});
                context.SetArgument("value", value === undefined ? null : value);
            }
            """);
        var context = new FunctionContext();
        script.DoAction(context);
        return context.GetArgument("value") is double number ? (int)number : context.GetArgument("value");
    }
}
