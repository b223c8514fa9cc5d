namespace Tavrik;

/// <summary>
/// Explains one of the character's abilities with a text and a picture. It opens in front of <see cref="CharacterAbilityDialog"/>.
/// </summary>
public sealed class CharacterAbilityDetailDialog() : PopUpWindow<CharacterAbilityDetailDialogVo>(WindowLayers.Dialog)
{
    Label _title = null!, _description = null!;
    Image _preview = null!;

    protected override void Open(CharacterAbilityDetailDialogVo vo)
    {
        AboutPicture.Key = $"Ability/{vo.Ability}";
        _preview.Key = $"AbilityPreview/{vo.Ability}";
        var (text, info) = (ClientTextInfo.GetTextInfoByEnumValue(vo.Ability), ProfessionInfo.GetAbilityInfo(vo.Profession, vo.Ability));
        (_title.Text, _description.Text) = text == null || info == null ? ("", "")
            : (text.GetTextFormat(info.Value, info.ValueAlt, info.Power), text.GetDescriptionFormat(info.Value, info.ValueAlt, info.Power));
        PopUp(forceClearOthers: true);
    }

    protected override SceneObject BuildWindow() => Window(new() { Picture = "Ability/FoodCount", Closes = true },
        _title = Label("", 32), _preview = Image("AbilityPreview/FoodCount"), _description = Label("", 26, Palette.Ink, 380));
}
