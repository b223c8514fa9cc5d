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
        AboutPicture.Key = ResPathHelper.Path_Ability + vo.Ability;
        _preview.Key = $"AbilityPreview/{vo.Ability}";
        (_title.Text, _description.Text) = Explain(vo.Profession, vo.Ability);
        PopUp(forceClearOthers: true);
    }

    /// <summary>Returns the name of an ability and what it does, or empty texts if the profession doesn't have it.</summary>
    internal static (string Name, string Description) Explain(CardProfession profession, CharacterAbilities ability) =>
        ClientTextInfo.GetTextInfoByEnumValue(ability) is { } text && ProfessionInfo.GetAbilityInfo(profession, ability) is { } info
            ? (text.GetTextFormat(info.Value, info.ValueAlt, info.Power), text.GetDescriptionFormat(info.Value, info.ValueAlt, info.Power))
            : ("", "");

    protected override SceneObject BuildWindow() => Window(new() { Picture = "Ability/FoodCount", Closes = true },
        _title = Label("", 32), _preview = Image("AbilityPreview/FoodCount"), _description = Label("", 26, Palette.Ink, 380),
        Button(ClientText.ButtonText_OK, Close).Id("Ability_Ok", "NormalButton"));
}
