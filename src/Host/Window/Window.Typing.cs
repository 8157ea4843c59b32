using SDL;
using static SDL.SDL3;

namespace Host;

/// <summary>The keyboard writes as long as somebody wants to read it.</summary>
unsafe partial class Window
{
    void StartOrStopTyping()
    {
        bool isWanted = stage.Typist != null;
        if (isWanted == SDL_TextInputActive(window))
            return;
        if (isWanted)
            SDL_StartTextInput(window);
        else
            SDL_StopTextInput(window);
    }

    void Type(string? text)
    {
        if (!string.IsNullOrEmpty(text))
            stage.Post(() => stage.Typist?.Type(text));
    }

    /// <summary>Keys that write no letter.</summary>
    void Type(SDL_Keycode key) => Type(key switch
    {
        SDL_Keycode.SDLK_BACKSPACE => ITypist.Erase,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => ITypist.End,
        _ => null,
    });
}
