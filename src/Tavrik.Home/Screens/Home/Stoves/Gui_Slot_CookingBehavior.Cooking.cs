namespace Tavrik;

// The progress of the hotpot, and the effects when it is done.
partial class Gui_Slot_CookingBehavior
{
    const float HopHeight = 2, HopTime = 0.2f;
    const float PuffPause = 0.7f, PuffTime = 3, PuffSize = 44;

    float _sincePuff = PuffPause;

    // While the hotpot is still on its way to the stove, it has another parent.
    bool IsCooking => DisplayedData?.State == CookingSlotStates.HasHotPot && !CanOpenHotpot && HotpotItem?.Object.Parent == HotpotHolder;

    /// <summary>Lets the hotpot hop onto the stove from another position.</summary>
    public void HotpotFadeIn(Vector3 from, float delay)
    {
        if (HotpotItem is not { } item) return;
        Rexes.PlaySound.Invoke(Sounds.UI_Button1);
        var flight = HotpotFlight.Begin(item, HotpotHolder, from);
        item.MoveX(flight.Goal.X, 2 * HopTime, Ease.Linear).Delay(delay);
        item.MoveY(flight.Goal.Y + HopHeight * Camera.UnitsPerCell, HopTime, Ease.OutQuad).Delay(delay)
            .Then(() => item.MoveY(flight.Goal.Y, HopTime, Ease.InQuad).Then(flight.Land));
    }

    /// <summary>Updates the remaining time. When it is over, the hotpot is done without a message from the server.</summary>
    void UpdateCookingProgress()
    {
        if (CanOpenHotpot || Data.State != CookingSlotStates.HasHotPot) return;
        var rest = Data.FinishTime - DataCache.Now;
        if (rest <= TimeSpan.Zero)
        {
            FinishCooking();
            return;
        }
        ProgressBar.Active = true;
        Background.Key = "Home/StoveCooking";
        ProgressBar.SetText(DateTimeHelper.GetFormatString(rest));
        ProgressBar.UpdateProgress(Data.GetProgress(DataCache.Now));
    }

    void FinishCooking()
    {
        CanOpenHotpot = true;
        ProgressBar.Active = false;
        if (Data.Hotpot is { } hotpot && hotpot == GuiFunction.ListenedHotpot)
            Rexes.DoControllerEvent.Invoke(GuiTypes.HotpotCanChest);
        ShowCookOk();
        Get<Gui_NaviBarBehavior>()?.Refresh();
    }

    /// <summary>Shows how long the guard cat still watches the stove.</summary>
    void UpdateProtect()
    {
        var rest = Data.ProtectionFinishTime - DataCache.Now;
        var isProtected = Data.ProtectionDuration > 0 && rest > TimeSpan.Zero;
        ProtectBar.Active = isProtected;
        HotpotItem?.Dome.Active = isProtected;
        if (!isProtected) return;
        ProtectBar.SetText(DateTimeHelper.GetFormatString(rest));
        ProtectBar.UpdateProgress(Math.Clamp((float)(rest.TotalSeconds / Data.ProtectionDuration), 0, 1));
    }

    void ShowCookOk()
    {
        Background.Key = "Home/StoveDone";
        HotpotItem?.SetMenuShow(false);
        Offer(ClientText.ButtonText_Claim, Skin.Button);
        HideCookOk();
        FinishCookingBG.Active = FinishCookingIcon.Active = true;
        FinishCookingBG.ScaleTo(1.07f, 0.3f, Ease.OutQuad).Loop(repeat: Repeat.BackAndForth);
        FinishCookingIcon.ScaleTo(1.3f, 0.3f, Ease.OutQuad).Loop(repeat: Repeat.BackAndForth);
    }

    void HideCookOk()
    {
        foreach (var part in new[] { FinishCookingBG, FinishCookingIcon })
        {
            part.Active = false;
            part.StopMotions();
            part.Object.Scale = Vector2.One;
        }
    }

    /// <summary>Lets out a puff from time to time. Each grows, drifts up and fades.</summary>
    void LetSmoke()
    {
        _sincePuff += Theatre.StepTime;
        if (_sincePuff < PuffPause) return;
        _sincePuff = 0;
        var puff = Image("Effects/Puff", PuffSize, PuffSize).Center(Near(), Near());
        _smoke.With(puff);
        puff.Object.Scale = default;
        puff.Object.Alpha = 0;
        puff.ScaleTo(1, PuffTime, Ease.Linear);
        puff.FadeTo(0.8f, 1, Ease.Linear);
        puff.FadeTo(0, 1, Ease.Linear).Delay(PuffTime - 1);
        puff.MoveBy(20 + Near(), 50 + Near(), PuffTime, Ease.Linear).Then(puff.Object.Destroy);

        float Near() => Theatre.Random.NextSingle() * 20 - 10;
    }
}
