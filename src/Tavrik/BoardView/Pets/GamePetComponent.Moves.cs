using Tavrik.Helpers;

namespace Tavrik.Game;

// Moves the card: up when the player taps it, to the centre when its skill is cast, and off the page.
partial class GamePetComponent
{
    const float CastScale = 1.5f;

    bool _isMovingOut;

    /// <summary>Whether the card is raised, because the player looks at it.</summary>
    public bool IsPressing { get; private set; }

    public void SetIsPressing(bool pressing)
    {
        if (pressing == IsPressing) return;
        IsPressing = pressing;
        if (!Theatre.IsWatched) return;
        Group.StopMotions();
        Group.MoveY(pressing ? IsMine ? 10 : -10 : 0, 0.1f, pressing ? Ease.OutBack : Ease.OutQuad);
        HideTips();
    }

    /// <summary>
    /// Moves the card to the place where cast cards are shown. The rules start the cast after the sum of the three times.
    /// </summary>
    public void MoveFocus(Vector3 target, float delay, float moveDuration, float wait)
    {
        if (!Theatre.IsWatched) return;
        HideTips();
        Settle();
        SetLight(false);
        // The card covers the stick until it has left, and a tap there is meant for the stick.
        PetButton.Active = false;
        this.ScaleTo(CastScale, moveDuration).Delay(delay);
        this.MoveTo(target, moveDuration).Delay(delay).OnBegin(() =>
        {
            Object.ToFront();
            SetCardBackMode(false);
            _card?.SetLevelVisible(true);
            _card?.SetCasting(true);
        }).Then(ShowCast);
    }

    void ShowCast()
    {
        Get<BoardComponent>()?.Indicator.ShowSkillText(PetMain.Side, CardHelper.GetSkillName(PetMain.Side, PetMain.PetItem));
        StartFlashEffect();
        Rexes.PlaySound.Invoke(IsMine ? Sounds.Game_SkillCast_Me : Sounds.Game_SkillCast_Oppo);
        _cast.Active = true;
        _cast.Object.Scale = new(0.3f);
        _cast.ScaleTo(1, 0.35f, Ease.OutBack);
        _cast.RotateBy(-360, 6, Ease.Linear).Loop();
    }

    /// <summary>
    /// Moves the card off the page: down for the player's pets, up for the defender's. If the card gets a new position
    /// in the meantime, it stays, and the callback isn't called.
    /// </summary>
    public void MoveOut(float delay, Action? callBack)
    {
        HideTips();
        this.StopMotions();
        _isMovingOut = true;
        Object.ToBack();
        this.ScaleTo(1, 0.3f).Delay(delay);
        this.MoveBy(0, IsMine ? -300 : 300, 0.5f, Ease.InQuad).Delay(delay).Then(() =>
        {
            Active = false;
            Settle();
            UpdateCardBackMode();
            callBack?.Invoke();
        });
    }

    /// <summary>Moves the card to its position beside the others. After a cast, it turns grey only there.</summary>
    public void MoveToSlot(Vector3 place, float scale, float delay)
    {
        Halt();
        this.ScaleTo(scale, 0.5f);
        this.MoveTo(place, 0.5f).Delay(delay).Then(StopCasting);
    }

    public void PutInSlot(Vector3 place, float scale)
    {
        Settle();
        Object.Scale = new(scale);
        Object.Position = place;
    }

    /// <summary>Stops all motions of the card and ends the look of a cast.</summary>
    void Settle()
    {
        Halt();
        StopCasting();
    }

    void Halt()
    {
        this.StopMotions();
        _isMovingOut = false;
        HideRays();
        PetButton.Active = true;
    }

    void StopCasting()
    {
        HideRays();
        _card?.SetCasting(false);
    }

    void HideRays()
    {
        _cast.StopMotions();
        _cast.Active = false;
    }
}
