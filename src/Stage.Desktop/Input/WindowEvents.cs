using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Stage.Hosting;

namespace Stage.Desktop;

/// <summary>
/// Forwards mouse and keyboard input to the stage. It uses the window's events, because checking the mouse once per
/// frame would miss most quick clicks.
/// </summary>
static unsafe class WindowEvents
{
    const uint WindowChange = 0x200, KeyDown = 0x300, KeyUp = 0x301, TextInput = 0x303, MouseMotion = 0x400,
        MouseDown = 0x401, MouseUp = 0x402, MouseWheel = 0x403;
    const int Closing = 14;
    const int Shift = 0x0003, ControlOrCommand = 0x00C0 | 0x0C00;

    static InputQueue? _target;
    static bool _isClosing;

    public static void Watch(InputQueue input)
    {
        _target = input;
        // Otherwise, the click that brings the window to the front is lost. On a busy machine, the next click can be lost, too.
        Sdl.SetHint("SDL_MOUSE_FOCUS_CLICKTHROUGH", "1");
        Sdl.AddEventWatch(&OnEvent, null);
    }

    public static void Stop()
    {
        Sdl.RemoveEventWatch(&OnEvent, null);
        _target = null;
    }

    /// <summary>Returns whether the user has closed the window since the last call.</summary>
    public static bool TakeClosing()
    {
        var isClosing = _isClosing;
        _isClosing = false;
        return isClosing;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int OnEvent(void* data, byte* e)
    {
        if (_target is not { } input) return 0;
        switch (*(uint*)e)
        {
            case WindowChange when e[12] == Closing: _isClosing = true; break;
            case MouseMotion: input.PointerMoved(Int(e, 20), Int(e, 24)); break;
            case MouseDown when ToButton(e[16]) is { } button: input.PointerPressed(Int(e, 20), Int(e, 24), button); break;
            case MouseUp when ToButton(e[16]) is { } button: input.PointerReleased(Int(e, 20), Int(e, 24), button); break;
            case MouseWheel: input.WheelTurned(*(float*)(e + 32)); break;
            case TextInput: input.Typed(Marshal.PtrToStringUTF8((nint)(e + 12)) ?? ""); break;
            case KeyDown when ToKey(Int(e, 20)) is var key and not Key.None:
                var modifiers = *(ushort*)(e + 24);
                input.KeyPressed(key, (modifiers & ControlOrCommand) != 0, (modifiers & Shift) != 0);
                break;
            case KeyUp when ToKey(Int(e, 20)) is var key and not Key.None: input.KeyReleased(key); break;
        }
        return 0;
    }

    // The window counts the buttons from left to right. Additional ones are ignored.
    static int? ToButton(byte number) => number switch { 1 => 0, 2 => 2, 3 => 1, _ => null };

    static int Int(byte* e, int offset) => *(int*)(e + offset);

    // If a key types a character, its code is that character. All other codes contain this bit and the key's position on the keyboard.
    const int Place = 1 << 30;

    static Key ToKey(int code) => code switch
    {
        27 => Key.Escape,
        13 or (Place | 88) => Key.Enter,
        9 => Key.Tab,
        32 => Key.Space,
        8 => Key.Backspace,
        127 => Key.Delete,
        >= 'a' and <= 'z' => Key.A + (code - 'a'),
        >= '0' and <= '9' => Key.D0 + (code - '0'),
        >= (Place | 58) and <= (Place | 69) => Key.F1 + (code - (Place | 58)),
        Place | 74 => Key.Home,
        Place | 75 => Key.PageUp,
        Place | 77 => Key.End,
        Place | 78 => Key.PageDown,
        Place | 79 => Key.Right,
        Place | 80 => Key.Left,
        Place | 81 => Key.Down,
        Place | 82 => Key.Up,
        _ => Key.None,
    };
}
