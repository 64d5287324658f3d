using SDL;
using static SDL.SDL3;

namespace Tessary.Platform.Windowing;

/// <summary>
/// Passes SDL's mouse, touch and key events to the stage. Converts their positions from window units, measured from the top left,
/// to pixels from the bottom left.
/// </summary>
internal sealed unsafe class SdlInput(InputState input, Screen screen)
{
    private readonly (SDL_TouchID Device, SDL_FingerID Finger)?[] fingers =
        new (SDL_TouchID, SDL_FingerID)?[InputState.MaxTouches];
    private bool mouseIsDown;

    public void Handle(in SDL_Event next)
    {
        switch (next.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                MoveMouse(next.motion.x, next.motion.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN
                when next.button.Button == SDLButton.SDL_BUTTON_LEFT && fingers[0] is null:
                input.FeedPress(MoveMouse(next.button.x, next.button.y));
                mouseIsDown = true;
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when next.button.Button == SDLButton.SDL_BUTTON_LEFT && mouseIsDown:
                MoveMouse(next.button.x, next.button.y);
                input.FeedRelease();
                mouseIsDown = false;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                input.FeedHover(null);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                input.FeedWheel(new Vector2(next.wheel.x, next.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN or SDL_EventType.SDL_EVENT_FINGER_MOTION
                or SDL_EventType.SDL_EVENT_FINGER_UP:
                HandleFinger(next.Type, next.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                Cancel();
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                PressKey(next.key);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP:
                input.FeedKeyUp(KeyOf(next.key.key));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT when next.text.GetText() is { } text:
                input.FeedText(text);
                break;
        }
    }

    public void Cancel()
    {
        Array.Clear(fingers);
        mouseIsDown = false;
        input.FeedCancel();
    }

    public void SetTextArea(Rect? area)
    {
        if (area is not { } pixels)
        {
            SDL_StopTextInput(screen.Window);
            return;
        }

        var corner = new Vector2(pixels.X, screen.PixelSize.Y - pixels.YMax) / screen.Density;
        var size = pixels.Size / screen.Density;
        var rect = new SDL_Rect { x = (int)corner.X, y = (int)corner.Y, w = (int)size.X, h = (int)size.Y };
        SDL_SetTextInputArea(screen.Window, &rect, 0);
        if (!SDL_TextInputActive(screen.Window))
            SDL_StartTextInput(screen.Window);
    }

    private static Key KeyOf(SDL_Keycode code) => code switch
    {
        >= SDL_Keycode.SDLK_A and <= SDL_Keycode.SDLK_Z => Key.A + (int)(code - SDL_Keycode.SDLK_A),
        >= SDL_Keycode.SDLK_F1 and <= SDL_Keycode.SDLK_F12 => Key.F1 + (int)(code - SDL_Keycode.SDLK_F1),
        SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => Key.Escape,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_TAB => Key.Tab,
        SDL_Keycode.SDLK_SPACE => Key.Space,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_INSERT => Key.Insert,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_PAGEUP => Key.PageUp,
        SDL_Keycode.SDLK_PAGEDOWN => Key.PageDown,
        SDL_Keycode.SDLK_PLUS or SDL_Keycode.SDLK_EQUALS or SDL_Keycode.SDLK_KP_PLUS => Key.Plus,
        SDL_Keycode.SDLK_MINUS or SDL_Keycode.SDLK_KP_MINUS => Key.Minus,
        _ => Key.None,
    };

    private static KeyModifiers ModifiersOf(SDL_Keymod held)
    {
        var control = OperatingSystem.IsMacOS() ? SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI : SDL_Keymod.SDL_KMOD_CTRL;
        return ((held & SDL_Keymod.SDL_KMOD_SHIFT) != 0 ? KeyModifiers.Shift : 0)
            | ((held & control) != 0 ? KeyModifiers.Control : 0)
            | ((held & SDL_Keymod.SDL_KMOD_ALT) != 0 ? KeyModifiers.Alt : 0);
    }

    private void PressKey(in SDL_KeyboardEvent press)
    {
        if (KeyOf(press.key) is not Key.None and var key)
            input.FeedKeyDown(key, ModifiersOf(press.mod), press.repeat);

        // The system sends typed text only after it was told that a text field is active. A player who clicks a field may begin
        // to type earlier. Until then, the characters are taken from the pressed keys.
        const SDL_Keymod Shortcuts = SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_ALT | SDL_Keymod.SDL_KMOD_GUI;
        if (!SDL_TextInputActive(screen.Window) && (press.mod & Shortcuts) == 0
            && SDL_GetKeyFromScancode(press.scancode, press.mod, false)
            is >= SDL_Keycode.SDLK_SPACE and < (SDL_Keycode)0xffff and var typed
            && typed != SDL_Keycode.SDLK_DELETE)
            input.FeedText(char.ToString((char)typed));
    }

    private Vector2 MoveMouse(float x, float y)
    {
        var position = new Vector2(x * screen.Density, screen.PixelSize.Y - y * screen.Density);
        input.FeedHover(position);
        if (mouseIsDown)
            input.FeedMove(position);
        return position;
    }

    private void HandleFinger(SDL_EventType type, in SDL_TouchFingerEvent touch)
    {
        // Ignores touchpads. Their touches are not positions on the screen, and they also send mouse events.
        if (SDL_GetTouchDeviceType(touch.touchID) > SDL_TouchDeviceType.SDL_TOUCH_DEVICE_DIRECT)
            return;
        var isNew = type == SDL_EventType.SDL_EVENT_FINGER_DOWN;
        var slot = Array.IndexOf(fingers, isNew ? null : (touch.touchID, touch.fingerID), mouseIsDown ? 1 : 0);
        if (slot < 0)
            return;
        var position = new Vector2(touch.x, 1 - touch.y) * screen.PixelSize;
        fingers[slot] = type == SDL_EventType.SDL_EVENT_FINGER_UP ? null : (touch.touchID, touch.fingerID);
        if (isNew)
            input.FeedPress(position, slot);
        else
            input.FeedMove(position, slot);
        if (fingers[slot] is null)
            input.FeedRelease(slot);
    }
}
