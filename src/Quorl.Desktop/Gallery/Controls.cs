/*
 * Builds a gallery page with buttons, tabs, toggles, a slider, a list and text fields. Most events
 * end in Say, which overwrites the one message at the bottom, so only the latest is visible. The
 * slider writes to its own label instead. Local functions at the end create the variants that
 * differ only in text or icon.
 */
using Stage;

namespace Quorl.Gallery;

/// <summary>Shows all controls and their events.</summary>
static class Controls
{
    public static void Show()
    {
        // All buttons made by Press share this counter: Cook and then Claim show "Cook: click 1"
        // and "Claim: click 2".
        var clicks = 0;
        var said = Label("Nothing was pressed yet.", 22, Palette.Paper);
        void Say(string text) => said.Text = text;
        Button Press(string text, Skin skin) => Button(text, () => Say($"{text}: click {++clicks}"), skin, width: 138, height: 60);

        var disabled = Press("Sold out", Skin.Button);
        disabled.Interactable = false;
        disabled.Grey = true;
        Toggle[] spices = [Choice("Mild"), Choice("Hot"), Choice("Fiery")];
        // The group needs no variable, because nothing here uses it after it has received its
        // toggles.
        _ = new ToggleGroup(spices);
        spices[1].IsOn = true;
        Toggle[] tabs = [Leaf("Soups"), Leaf("Skewers"), Leaf("Sweets")];
        _ = new ToggleGroup(tabs);
        tabs[0].IsOn = true;

        // Must match the slider's initial value of 0.4, because this text is written by hand and
        // only replaced by the slider's callback.
        var volume = Label("40 %", 22);
        SamplePage.Show("Controls",
            SamplePage.Sheet("Buttons", 470, 250,
                Grid(3, 8, Press("Cook", Skin.Button), Press("Claim", Skin.Confirm), Press("Leave", Skin.Danger),
                    Press("Help", Skin.Info), Press("Later", Skin.Quiet), disabled).Top(44),
                Row(16, Icon("Icons/Mail"), Icon("Icons/Settings"), Icon("Icons/Gift"), Icon("Icons/Replay"), Icon("Icons/Info"))
                    .Bottom(18))
                    .Top(92),
            Row(4, tabs).Top(348),
            SamplePage.Sheet("", 470, 400,
                Toggle("Music", true, on => Say(on ? "Music on" : "Music off")).At(28, 24),
                Toggle("Sounds", false, on => Say(on ? "Sounds on" : "Sounds off")).At(250, 24),
                Row(18, spices).At(28, 78),
                Toggle("Remember me", true, skin: Skin.CheckBox).At(28, 128),
                Slider(300, 0.4f, v => volume.Text = $"{v * 100:0} %", step: 0.01f)
                    .At(28, 182),
                volume.At(356, 190),
                DropDown(200, ["Hotpot", "Noodles", "Dumplings", "Tea"], 0, i => Say($"Option {i + 1}")).At(28, 240),
                TextField(204, hint: "Your name").At(238, 240),
                TextArea(414, 80, "Several lines: 你好，夜市！\nPress here and write.").At(28, 298)).Top(396),
            said.Bottom(36));

        Button Icon(string key) => IconButton(key, () => Say(key), Skin.Round);
        // Reports both directions, so turning off Hot says "Not hot".
        Toggle Choice(string text) => Toggle(text, onChange: on => Say(on ? text : $"Not {text.ToLowerInvariant()}"), skin: Skin.Radio);
        // Has no callback, so changing tabs leaves the message as it is.
        Toggle Leaf(string text) => Tab(text, width: 130);
    }
}
