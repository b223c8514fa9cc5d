/*
 * Shows one activity at a time and keeps it in a field while the window is open. The start button
 * first pays the vitality, and only the payment's callback closes the window and starts the
 * activity.
 */
namespace Tavrik;

/// <summary>Describes an activity and shows its price. The player can start it here.</summary>
public sealed class ActivityStartDialog() : PopUpWindow<ActivityStartVo>(WindowLayers.Normal)
{
    PetParty _party = null!;
    Label _description = null!;
    StartButton _start = null!;
    ActivityStartVo? _vo;

    protected override void Open(ActivityStartVo vo)
    {
        _vo = vo;
        TitleText.Text = vo.Title ?? "";
        _description.Text = vo.Description ?? "";
        _party.Show(DataCache.GetAttackPets());
        _start.Show(vo.Vitality);
        PopUp(forceClearOthers: true);
    }

    protected override void Refresh() => Open(_vo!);

    protected override SceneObject BuildWindow()
    {
        _party = Make<PetParty>();
        return Window(new() { Title = " ", Closes = true, TopObject = _party.Object },
            _description = Label("", 26, Palette.Ink, width: 390), _start = StartButton.Create("ActivityStart_Start", HandleStart));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // The empty field tells a payment callback that arrives late that its window is gone.
        WindowClosed += () => _vo = null;
    }

    void HandleStart()
    {
        if (_vo is not { } vo) return;
        Pay.Vitality(vo.Vitality, _ =>
        {
            // The player may have closed the window in the meantime.
            if (_vo != vo) return;
            Close();
            // Uses the local variable, because closing the window clears the field.
            vo.StartCallBack?.Invoke();
        });
    }
}
