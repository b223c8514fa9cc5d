/*
 * Feeds hostile JavaScript to JsController and checks that it is stopped or comes away
 * empty-handed. One test expects an exception both when a script is loaded and when its DoAction
 * is called. The other lets a script report what an expression yields through a Tell delegate, and
 * accepts only null or no report.
 */
using Halvex.Extensions;
using Halvex.Extensions.JavaScript;

namespace Tavrik.Tests.Scripts;

/// <summary>Tests that no script can run for ever or reach the platform. Scripts can be downloaded, so they aren't trusted.</summary>
public class HostileScriptTests : StageTest
{
    /// <summary>
    /// The rows exhaust different things: time, call depth, string length, memory and regex
    /// backtracking.
    /// </summary>
    [Theory]
    [InlineData("while (true) { }")]
    [InlineData("function again() { again(); } again();")]
    [InlineData("let all = 'all'; while (true) all += all;")]
    [InlineData("const all = []; while (true) all.push(new Array(100000).fill(1));")]
    [InlineData("/^(a+)+$/.test('a'.repeat(50) + 'b');")]
    public void NoneGoesOnForEver(string source)
    {
        Assert.ThrowsAny<Exception>(() => Run(source));
        // Here the source is only the body of a function, so loading must succeed and the endless
        // work starts with DoAction.
        var later = Run("function DoAction() { " + source + " }");
        Assert.ThrowsAny<Exception>(() => later.DoAction(new("now")));
    }

    /// <summary>
    /// Some rows stop at a method without calling it, because getting hold of it already counts as
    /// a failure.
    /// </summary>
    [Theory]
    [InlineData("System.IO.File.ReadAllText('/etc/passwd')")]
    [InlineData("importNamespace('System')")]
    [InlineData("GetType('System.IO.File').ReadAllText")]
    [InlineData("GetType('Halvex.Environment').Device")]
    [InlineData("GetType('Tavrik.AppPrefs').MachineCode")]
    [InlineData("GetType('Tavrik.Rexes').ForceReboot.Invoke")]
    [InlineData("GetActivator(GetType('System.Diagnostics.Process'))")]
    [InlineData("GetActivator(GetType('Halvex.Controlling.Trigger')).GetType().Assembly.GetTypes")]
    [InlineData("GetActivator(GetType('Halvex.Controlling.Trigger')).controller.GetHashCode")]
    [InlineData("context.GetType().Assembly.GetTypes")]
    [InlineData("GetType.Method.DeclaringType.Assembly")]
    public void NoneReachesThePlatform(string expression)
    {
        var found = new List<object?>();
        var environment = JsControllerManager.Environment;
        environment.AddDelegate("Tell", found.Add);
        var script = new JsController(environment, $$"""
            function DoAction(context) {
                const found = {{expression}};
                Tell(found === undefined ? null : found);
            }
            """);
        // An error is fine, too, because the script has found nothing.
        Record.Exception(() => script.DoAction(new("now")));
        // An empty list passes too, which covers scripts that threw before Tell.
        Assert.All(found, Assert.Null);
    }

    static JsController Run(string source) => new(JsControllerManager.Environment, source);
}
