namespace Tavrik;

/// <summary>The island with the level of a quest. It is only shown while the player has the quest.</summary>
public sealed class Gui_QuestIslandItemBehavior() : ViewBehaviour<PlayerQuest>(provideMe: false)
{
    const float Width = 126, Height = 105;

    // The distance from the centre of the drawing down to the ground of the island.
    const float Ground = 27;

    Image _light = null!, _lock = null!, _hero = null!, _finger = null!;

    public Button LevelButton { get; private set; } = null!;

    /// <summary>Lets the island rise from the sea.</summary>
    /// <param name="finger">Whether a finger points at the island afterwards.</param>
    /// <param name="overlapSound">Whether several islands rise, so that their sounds have to overlap.</param>
    public void DoUnlockAnimation(bool finger, float delay, bool overlapSound)
    {
        Rexes.CloseAllQuestIslandFinger.Invoke();
        this.StopMotions();
        Object.Scale = default;
        this.ScaleTo(1, 1.5f, Ease.OutBack).Delay(delay)
            .OnBegin(() => (overlapSound ? Rexes.PlaySoundOverlap : Rexes.PlaySound).Invoke(Sounds.UI_LevelUnlock))
            .Then(() => _finger.Active = finger);
    }

    /// <summary>Lets rings of light spread from the island, unless it is locked.</summary>
    public void SetHighlight(bool highlight)
    {
        _light.Active = highlight && QuestHelper.CheckCondition(DisplayedData, showMessage: false);
        if (_light.Active) EffectHelper.WaveEffect(_light, Object, 3, 5, 1, 0.2f);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += Rexes.CloseAllQuestIslandFinger.AddActionListener(() => _finger.Active = false);
    }

    protected override void UpdateDisplay()
    {
        var info = Data.GetQuestObject();
        LevelButton.Interactable = info?.GetBindingSideLevelObject() != null;
        _light.Active = _lock.Active = _hero.Active = false;
        if (!LevelButton.Interactable) return;
        LevelButton.Skin = new(CardPictures.OfLevel(info!.BindingSideLevel)) { Sound = Skin.Button.Sound };
        LevelButton.Id("QuestIsland_" + Data.Quest, "NormalButton");
        _lock.Active = !QuestHelper.CheckCondition(Data, showMessage: false);
        _hero.Active = info.HeroMode != LevelHeroMode.Normal;
        _hero.Key = info.HeroMode == LevelHeroMode.God ? "Icons/Trophy" : "Icons/Star";
    }

    protected override void Build()
    {
        Frame(Width, Height, null, _light = Image("Map/Light", Width * 1.35f, Width * 0.57f).Center(down: Ground).Hidden(),
            LevelButton = IconButton("Islands/Quest", Press).Sized(Width, Height).Center(),
            _hero = Image("Icons/Star", 36, 36).Center(-44, -26).Hidden(), _lock = Image("Icons/Lock", 44, 44).Center(44, 20).Hidden(),
            _finger = Image("Icons/Hand", 64, 64).Center(42, 38).Hidden());
        _finger.Object.Add(new EndlessMotion { Way = new(5, -5), Seconds = 0.8f });
    }

    void Press()
    {
        if (DisplayedData is not { } quest || quest.GetQuestObject() is not { } info) return;
        _finger.Active = false;
        if (info.LocationMode)
            QuestTalks.Open(new() { Quest = quest, NavigateCallBack = () => Rexes.RequestStartQuestSideLevel.Invoke(quest.Quest) });
        else Rexes.RequestStartQuestSideLevel.Invoke(quest.Quest);
    }
}
