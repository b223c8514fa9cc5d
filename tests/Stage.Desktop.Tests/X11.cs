using System.Runtime.InteropServices;

namespace Stage.Desktop.Tests;

/// <summary>Functions that xdotool doesn't have, or that don't work reliably there.</summary>
static unsafe partial class X11
{
    const string Library = "libX11.so.6";
    const int ClientMessage = 33;
    const nuint UnicodeSymbol = 0x1000000;

    /// <summary>
    /// Assigns a key to each letter. xdotool only does this for the length of a keystroke, which is over before a busy program looks.
    /// </summary>
    public static void MapKeys(string screen, string letters)
    {
        var display = OpenDisplay(screen);
        DisplayKeycodes(display, out _, out var last);
        for (var i = 0; i < letters.Length; i++)
            ChangeKeyboardMapping(display, last - i, 1, [UnicodeSymbol | letters[i]], 1);
        CloseDisplay(display);
    }

    /// <summary>Asks a window to close, as the close button in its frame does.</summary>
    public static void Close(string screen, long window)
    {
        var display = OpenDisplay(screen);
        var message = stackalloc nint[24];
        new Span<nint>(message, 24).Clear();
        message[0] = ClientMessage;
        message[4] = (nint)window;
        message[5] = InternAtom(display, "WM_PROTOCOLS", 0);
        message[6] = 32;
        message[7] = InternAtom(display, "WM_DELETE_WINDOW", 0);
        SendEvent(display, (nint)window, 0, 0, message);
        CloseDisplay(display);
    }

    [LibraryImport(Library, EntryPoint = "XOpenDisplay", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint OpenDisplay(string name);

    [LibraryImport(Library, EntryPoint = "XCloseDisplay")]
    private static partial int CloseDisplay(nint display);

    [LibraryImport(Library, EntryPoint = "XDisplayKeycodes")]
    private static partial int DisplayKeycodes(nint display, out int first, out int last);

    [LibraryImport(Library, EntryPoint = "XChangeKeyboardMapping")]
    private static partial int ChangeKeyboardMapping(nint display, int first, int symbolsPerKey, nuint[] symbols, int count);

    [LibraryImport(Library, EntryPoint = "XInternAtom", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint InternAtom(nint display, string name, int onlyIfExists);

    [LibraryImport(Library, EntryPoint = "XSendEvent")]
    private static partial int SendEvent(nint display, nint window, int propagate, nint mask, nint* message);
}
