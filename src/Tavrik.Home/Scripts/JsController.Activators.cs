using Halvex.Controlling;
using Jint.Native;

namespace Halvex.Extensions.JavaScript;

partial class JsController
{
    /// <summary>Makes states whose actions are a script's functions; null is none.</summary>
    public sealed class StateActivator(JsController controller)
    {
        public State CreateInstance(string name, string? key, JsValue enter, JsValue exit, JsValue update) =>
            new(name, key, controller.ActionOf(enter), controller.ActionOf(exit), controller.ActionOf(update));
    }

    /// <summary>Makes triggers whose action is a script's function.</summary>
    public sealed class TriggerActivator(JsController controller)
    {
        public Trigger CreateInstance(string name, string? key, JsValue func) => new(name, key, controller.ActionOf(func));
    }
}
