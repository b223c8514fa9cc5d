using Acornima.Ast;
using Jint;

namespace Halvex.Extensions.JavaScript;

/// <summary>A script that was read once, for any number of controllers.</summary>
public sealed class JsProgram(Prepared<Script> program)
{
    public Prepared<Script> Program => program;

    /// <param name="name">Stands in the messages of errors.</param>
    public static JsProgram Parse(string source, string? name = null) => new(Jint.Engine.PrepareScript(source, name));
}
