namespace Tavrik;

/// <summary>The part of a text record that is shown.</summary>
public enum TextBindTarget { Text, Description, Brief }

/// <summary>Shows a text in the player's language on the label of its object, in the size that the text's record defines.</summary>
public sealed class TextBindComponent : Component
{
    const float SizeOfMissing = 0.4f;

    Label _label = null!;
    string _originText = "";
    float _originSize;

    /// <summary>The key of the text. The text isn't shown if the label was changed before the first step.</summary>
    public string BindKey { get; init; } = "";
    public TextBindTarget BindTarget { get; init; }

    /// <summary>Binds a label to a text. It shows this text until it gets another one.</summary>
    public static TextBindComponent Bind(Label label, string key) => label.Object.Add(new TextBindComponent { BindKey = key });

    public void UpdateText()
    {
        if (BindKey == "")
        {
            Logs.LogWarning("BindKey not set.");
            ShowMissing("NoBindKey");
        }
        else if (DataStorage.GetObject<ClientTextInfo>(BindKey) is { } info) UpdateClientTextInfo(info);
        else
        {
            Logs.LogWarning("ClientTextInfo not found : " + BindKey);
            ShowMissing(BindKey);
            _label.FontSize = MathF.Floor(_originSize * SizeOfMissing);
        }
    }

    public void UpdateClientTextInfo(ClientTextInfo info) => Show(info, BindTarget switch
    {
        TextBindTarget.Text => info.Text,
        TextBindTarget.Description => info.Description,
        _ => info.Brief,
    } ?? "");

    public void UpdateClientTextInfoFormat(ClientTextInfo info, params object?[] values) => Show(info, BindTarget switch
    {
        TextBindTarget.Text => info.GetTextFormat(values),
        TextBindTarget.Description => info.GetDescriptionFormat(values),
        _ => info.GetBriefFormat(values),
    });

    protected override void OnCreate()
    {
        _label = Object.Get<Label>() ?? throw new InvalidOperationException("There is no label to write on.");
        (_originText, _originSize) = (_label.Text, _label.FontSize);
    }

    protected override void OnStart()
    {
        if (_label.Text == _originText) UpdateText();
    }

    void Show(ClientTextInfo info, string text)
    {
        _label.Text = text;
        _label.FontSize = info.FontSizeRate is 0 or 1 ? _originSize : MathF.Floor(_originSize * info.FontSizeRate);
    }

    void ShowMissing(string what)
    {
        _label.Text = $"[{what}]";
        _label.Color = Color.Rgb(0xFF0000);
    }
}
