using Halvex.Controlling;
using Jint.Native;

namespace Halvex.Extensions.JavaScript;

partial class JsController
{
    /// <summary>Creates states whose actions are functions of a script. Null stands for no action.</summary>
    public sealed class StateActivator(JsController controller)
    {
        public State CreateInstance(string name, string? key, JsValue enter, JsValue exit, JsValue update) =>
            new(name, key, controller.ActionOf(enter), controller.ActionOf(exit), controller.ActionOf(update));
    }

    /// <summary>Creates triggers whose action is a function of a script.</summary>
    public sealed class TriggerActivator(JsController controller)
    {
        public Trigger CreateInstance(string name, string? key, JsValue func) => new(name, key, controller.ActionOf(func));
    }
}
