/*
 * Passes the messages of Rexes.AddUiLog to the log and then, in a queued action, to the label on
 * its own object.
 */
namespace Tavrik;

/// <summary>Shows the latest message of the boot. Its colour depends on the type of the message.</summary>
public sealed class UiLogBehaviour : VuzBehaviour
{
    Label _text = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        _text = Object.Get<Label>()!;
        Listeners += Rexes.AddUiLog.AddActionListener(AddUiLog);
    }

    void AddUiLog(LogMessageType type, string message)
    {
        // Debug messages end here and reach neither the log nor the label.
        if (type == LogMessageType.Debug) return;
        Logs.AddLog(type, message);
        QueuedAction.Do(() =>
        {
            // The object can be destroyed between the message and the queued action.
            if (Object.IsDestroyed) return;
            _text.Text = message;
            _text.Color = type switch
            {
                LogMessageType.Info => Palette.Paper,
                LogMessageType.Warning => Color.Rgb(0xFFE14A),
                LogMessageType.Error => Color.Rgb(0xFF8F7A),
                _ => _text.Color,
            };
        });
    }
}
