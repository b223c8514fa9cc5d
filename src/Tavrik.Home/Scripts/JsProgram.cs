using Acornima.Ast;
using Jint;

namespace Halvex.Extensions.JavaScript;

/// <summary>A parsed script, which any number of controllers can run.</summary>
public sealed class JsProgram(Prepared<Script> program)
{
    public Prepared<Script> Program => program;

    /// <param name="name">The name of the script in error messages.</param>
    public static JsProgram Parse(string source, string? name = null) => new(Jint.Engine.PrepareScript(source, name));
}
