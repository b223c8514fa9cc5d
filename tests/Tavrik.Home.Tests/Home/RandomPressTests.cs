/*
 * Takes random steps on the main screen, 250 unless PRESSES says otherwise. After each step it
 * lets two seconds pass, sends a heartbeat and requires the list of errors to be empty.
 * DoSomething draws a step, carries it out and then brings the main screen back, so that any step
 * can follow any other. Note keeps the latest steps for the message of a failure.
 */
using CsCheck;
using Stage;
using Stage.Hosting;
using Tavrik.Model;
using Tavrik.SubSystems;

namespace Tavrik.Tests;

/// <summary>
/// Presses random buttons on the main screen, while time passes and the connection breaks now and then. There must be
/// no errors, and the client must always have the same data as the server.
/// </summary>
public class RandomPressTests : MainScreenTest
{
    /// <summary>
    /// The seed is fixed, so the same steps are drawn in each run. Only the hotpot comes from
    /// Random.Shared and can differ.
    /// </summary>
    readonly PCG _random = new(7, 1);
    readonly Queue<string> _done = [];

    /// <summary>To test more presses, run <c>PRESSES=10000 ./test RandomPress</c>.</summary>
    [Fact]
    public void WhateverAPlayerPressesTheScreenStaysTrue()
    {
        var count = int.Parse(System.Environment.GetEnvironmentVariable("PRESSES") ?? "250");
        Change(player => player.Give(new() { Gold = 5_000, Diamond = 500, Experience = 400 }));
        for (var i = 0; i < count; i++)
        {
            try
            {
                DoSomething();
                // The client sends changed decks a moment later.
                Wait(TimeSpan.FromSeconds(2));
                Ask(() => TavrikClientGlobal.Sender.SendHeartBeat(new()));
                Assert.Empty(Errors);
            }
            catch (Exception e)
            {
                // This also catches the failed assertion on Errors, so every failure is reported
                // with the steps that led to it, oldest first.
                Assert.Fail($"{string.Join("\n", _done)}\n{e}");
            }
        }
    }

    void DoSomething()
    {
        // The numbers from 5 to 15 press a control, and so does 4 if no stove has a hotpot.
        switch (_random.Next(16))
        {
            case 0:
                // The exponent goes from 0 to 5.9 in tenths, so short and long waits are equally
                // likely: 0 waits a second, 30 waits 1,000 seconds and 59 about nine days.
                var time = TimeSpan.FromSeconds(Math.Pow(10, _random.Next(60) / 10.0));
                Note($"wait {time}");
                Wait(time);
                break;
            case 1:
                Note("come back");
                Open();
                break;
            case 2:
                Note("lose the connection, and come back");
                LogInAgain();
                break;
            case 3:
                Note("win a hotpot");
                Change(player => player.Give(new() { Hotpots = [HotpotSlotItem.CreateRandomHotpot(Random.Shared, RareValue.Rare)!] }));
                break;
            case 4 when Player.Data.CookingSlots.Find(static stove => stove.State == CookingSlotStates.HasHotPot) is { } stove:
                Note("robbed");
                stove.State = CookingSlotStates.HotpotLost;
                Change(player => player.UpdateCookingSlot(player.Data.CookingSlots.IndexOf(stove), stove));
                break;
            default:
                PressSomething();
                break;
        }
        // A press can ask to leave the game. It must run again before the check of the scene
        // below.
        if (Theatre.IsExitRequested)
        {
            QuitGame();
            StartGame();
        }
        if (Theatre.Scenes.Current != AppSubSystem.GameScene) LogIn();
        else Open();
    }

    void PressSomething()
    {
        var controls = Theatre.FindAll<Control>().Where(static control => control is { IsRunning: true, Interactable: true }).ToList();
        var control = controls[(int)_random.Next((uint)controls.Count)];
        // Noted before the click, so that a press that throws is in the report too.
        Note($"press {control.Object.Name} in {control.Object.Parent?.Name}");
        Theatre.ClickOn(control);
        RunScreen(_random.Next(3) * 0.2f);
    }

    void Note(string what)
    {
        _done.Enqueue(what);
        if (_done.Count > 12) _done.Dequeue();
    }
}
