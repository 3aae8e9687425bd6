using System.Collections;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Wakes the services of the device and hands over to the title.</summary>
public sealed class csLogoPlayer : Component
{
    public override void Start()
    {
        Platform.EncryptedPreferences.SetInt("FIRST_START", 0);
        StartRoutine(FadeInOut());
    }

    static IEnumerator FadeInOut()
    {
        Support.InitSupport();
        yield return Wait.NextFrame;
        Scenes.LoadAlone("Title_New");
    }
}
