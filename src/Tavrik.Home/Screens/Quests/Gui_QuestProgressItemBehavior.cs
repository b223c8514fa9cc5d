/*
 * Shows one row of a quest's condition list. The title comes from UpdateDisplay and the numbers
 * from UpdateProgress, so a caller has to use both, as QuestDetailDialog.ShowConditions does.
 */
namespace Tavrik;

/// <summary>One condition of a quest, with the player's progress.</summary>
public sealed class Gui_QuestProgressItemBehavior() : ViewBehaviour<QuestConditionItem>(provideMe: false)
{
    Label _title = null!;
    Image _ok = null!;
    ProgressBarComponent _progress = null!;

    public void UpdateProgress(QuestConditionItem item, PlayerQuestProgress progress)
    {
        var rate = progress.GetProgress(item);
        // The bar takes the rate, while the text is a percentage rounded down or a count such as
        // "1,250/2,000". A negative progress is written as 0.
        _progress.UpdateProgress(rate);
        _progress.SetText(item.PercentMode ? $"{MathF.Floor(rate * 100)}%"
            : $"{Math.Max(0, progress.Progress):#,0}/{item.ValueMax:#,0}");
        _ok.Active = progress.Completed;
    }

    protected override void UpdateDisplay()
    {
        // The condition's own title comes first, then the text of the first server condition, then
        // that of the first client condition. If none exists, the title is empty.
        var title = Data.GetTitleObject()?.Text is { Length: > 0 } own ? own
            : Data.ServerConditions.FirstOrDefault()?.GetText(Data.ValueMax)
                ?? Data.ClientConditions.FirstOrDefault()?.GetText(Data.ValueMax) ?? "";
        _title.Text = Data.DisplayGameModePrefix ? Data.GameMode.GetText() + title : title;
    }

    protected override void Build()
    {
        _progress = ProgressBarComponent.Build(136).Set(static bar => bar.DisableLightOnFull = true);
        Frame(412, 62, null, Image("Ui/Row").Fill(), _title = Label("", 22, Palette.Ink, 236, 52, Align.Left).Left(16),
            _progress.Right(16), _ok = Image("Ui/CheckBoxOn", 34, 34).Right(6).Hidden());
    }
}
