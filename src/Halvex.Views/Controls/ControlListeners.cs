using Halvex.Vuz.Operators;

namespace Halvex.EngineVuz.Operators;

/// <summary>Passes on the name of a button's object at each click.</summary>
public sealed class ButtonClick : VuzSourceListener<object?>
{
    readonly Control _button;

    public ButtonClick(Control button)
    {
        _button = button ?? throw new ArgumentException("A button is needed.", nameof(button));
        button.Clicked += OnClick;
    }

    protected override void Detach() => _button.Clicked -= OnClick;

    void OnClick() => HandleCallBack(_button.Object.Name);
}

/// <summary>Passes on each new state of a toggle.</summary>
public sealed class ToggleClick : VuzSourceListener<bool>
{
    readonly Toggle _toggle;

    public ToggleClick(Toggle toggle)
    {
        _toggle = toggle ?? throw new ArgumentException("A toggle is needed.", nameof(toggle));
        toggle.Changed += HandleCallBack;
    }

    protected override void Detach() => _toggle.Changed -= HandleCallBack;
}

/// <summary>Passes on each newly chosen index of a drop-down list.</summary>
public sealed class DropdownChanged : VuzSourceListener<int>
{
    readonly DropDown _dropdown;

    public DropdownChanged(DropDown dropdown)
    {
        _dropdown = dropdown ?? throw new ArgumentException("A drop-down list is needed.", nameof(dropdown));
        dropdown.Changed += HandleCallBack;
    }

    protected override void Detach() => _dropdown.Changed -= HandleCallBack;
}
