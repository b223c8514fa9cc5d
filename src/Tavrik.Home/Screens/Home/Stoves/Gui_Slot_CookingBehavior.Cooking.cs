namespace Tavrik;

// The progress of the hotpot, and the effects when it is done.
partial class Gui_Slot_CookingBehavior
{
    const float HopHeight = 2, HopTime = 0.2f;

    /// <summary>Lets the hotpot hop onto the stove from another position.</summary>
    public void HotpotFadeIn(Vector3 from, float delay)
    {
        if (HotpotItem is not { } item) return;
        Rexes.PlaySound.Invoke(Sounds.UI_Button1);
        _steam.Active = false;
        var flight = HotpotFlight.Begin(item, HotpotHolder, from);
        item.MoveX(flight.Goal.X, 2 * HopTime, Ease.Linear).Delay(delay);
        item.MoveY(flight.Goal.Y + HopHeight * Camera.UnitsPerCell, HopTime, Ease.OutQuad).Delay(delay)
            .Then(() => item.MoveY(flight.Goal.Y, HopTime, Ease.InQuad).Then(() =>
            {
                flight.Land();
                if (DisplayedData != null) UpdateCookingProgress();
            }));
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
        // There is no steam while the hotpot is still on its way to the stove.
        _steam.Active = HotpotItem?.Object.Parent == HotpotHolder;
        ProgressBar.SetText(DateTimeHelper.GetFormatString(rest));
        ProgressBar.UpdateProgress(Data.GetProgress(DataCache.Now));
    }

    void FinishCooking()
    {
        CanOpenHotpot = true;
        ProgressBar.Active = _steam.Active = false;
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
        _dome.Active = ProtectBar.Active = isProtected;
        if (!isProtected) return;
        ProtectBar.SetText(DateTimeHelper.GetFormatString(rest));
        ProtectBar.UpdateProgress(Math.Clamp((float)(rest.TotalSeconds / Data.ProtectionDuration), 0, 1));
    }

    void ShowCookOk()
    {
        Background.Key = "Home/StoveDone";
        HotpotItem?.SetMenuShow(false);
        Offer(ClientText.ButtonText_Claim, Skin.Button);
        FinishCookingBG.Active = _sparks.Active = true;
        FinishCookingBG.StopMotions();
        FinishCookingBG.RotateBy(360, 30, Ease.Linear).Loop();
        HotpotHolder.StopMotions();
        HotpotHolder.Scale = new(1.18f);
        HotpotHolder.ScaleTo(1.26f, 0.5f, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth);
    }

    void HideCookOk()
    {
        FinishCookingBG.Active = _sparks.Active = false;
        FinishCookingBG.StopMotions();
        HotpotHolder.StopMotions();
        HotpotHolder.Scale = Vector2.One;
    }
}
