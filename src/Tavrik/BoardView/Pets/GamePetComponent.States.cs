/*
 * Turns the pet's current state into the look of its card: visibility, greyness, energy, level and
 * light. UpdateState picks a case, and Show, Rest or Leave apply it. Show doesn't touch the light,
 * so SetLight is called separately and remembers the result in _lighting.
 */
namespace Tavrik.Game;

// Shows the state of the pet.
partial class GamePetComponent
{
    bool _lighting;

    public void UpdateState()
    {
        // Without a window, there is no need to ask the skill whether it has any targets, which takes a while.
        if (!Theatre.IsWatched) return;
        _nextTip.TriggerEnabled = PetMain is { State: GamePetState.InLib, Index: QuorlPet.NextCardIndex };
        switch (PetMain.State)
        {
            case GamePetState.None: Leave(); break;
            case GamePetState.Preview: Show(CardUseState.GamePreview, level: true); break;
            case GamePetState.PreviewWithEnergy: Show(CardUseState.Game, energy: true, level: true); break;
            case GamePetState.InBoard: ShowInBoard(); break;
            case GamePetState.InLib when PetMain.Index == QuorlPet.NextCardIndex: Rest(energy: true); break;
            case GamePetState.InLib: Leave(); break;
            case GamePetState.SkillCasting:
                Show(CardUseState.Game, level: true);
                SetLight(false);
                break;
            // Only the rays stop here; the card keeps its casting look until StopCasting runs, for
            // example at the end of MoveToSlot.
            case GamePetState.SkillCasted:
                Rest(energy: false);
                HideRays();
                break;
            case GamePetState.Defeated:
                Rest(energy: false);
                StopCasting();
                break;
        }
        // This has to come last, because it overrides the energy display that Show has just set.
        if (PetMain.BonusTimes < 1) _card?.SetEnergyGroupVisible(false);
    }

    void ShowInBoard()
    {
        var (isFull, canCast) = (PetMain.IsEnergyMax, PetMain.CanSkillCast);
        // A pet that isn't full is grey and shows its energy unless its skill is disabled; a full
        // one shows it only if IsEnergyMaxUsingEnergyBall is true.
        Show(CardUseState.Game, gray: !isFull, energy: isFull ? PetMain.IsEnergyMaxUsingEnergyBall : !PetMain.SkillDisabled);
        _card?.SetCanCast(canCast);
        SetLight(canCast);
    }

    void Rest(bool energy)
    {
        Show(CardUseState.Game, gray: true, energy);
        _card?.SetCanCast(false);
        SetLight(false);
    }

    void Leave()
    {
        // A card that is moving out is hidden by MoveOut at the end; hiding it now would cut the
        // motion short.
        if (!_isMovingOut) Active = false;
        SetLight(false);
    }

    void Show(CardUseState use, bool gray = false, bool energy = false, bool level = false)
    {
        Active = true;
        if (_card == null) return;
        _card.UseState = use;
        _card.SetGray(gray);
        _card.SetEnergyGroupVisible(energy);
        _card.SetLevelVisible(level);
    }

    /// <summary>Switches the light around the card, which shows that the pet's skill can be cast.</summary>
    void SetLight(bool light)
    {
        light &= !PetMain.CardBackMode;
        // UpdateEnergy also leads here, so an unchanged light must not restart the pulse or repeat
        // the sound.
        if (light == _lighting) return;
        _lighting = light;
        _light.Active = light;
        _glow.StopMotions(MotionKinds.Color);
        _flash.StopMotions(MotionKinds.All);
        _flash.Active = false;
        if (!light) return;
        _glow.Color = Color.White with { A = 0.5f };
        _glow.AlphaTo(1, 0.6f, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth);
        Rexes.PlaySound.Invoke(IsMine ? Sounds.Game_SkillReady_Me : Sounds.Game_SkillReady_Oppo);
        if (IsMine) FlashReady();
    }

    void FlashReady()
    {
        _flash.Active = true;
        _flash.Color = Color.Transparent;
        _flash.Object.Scale = Vector2.One;
        _flash.ScaleTo(1.2f, 0.3f);
        // Brightens for 0.3 seconds, waits 0.5 and fades for 1, so the flash is hidden after about
        // 1.8 seconds.
        _flash.AlphaTo(0.5f, 0.3f).Then(() => _flash.AlphaTo(0, 1, Ease.Linear).Delay(0.5f).Then(() => _flash.Active = false));
        StartFlashEffect();
    }
}
