using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Keeps the label beside it in the current language.</summary>
public sealed class MyLocalize : Component
{
    int mCurrentLanguage = -1;

    public string keyValue = "";

    /// <summary>Empty in the languages whose words are too long here.</summary>
    public bool isHideEtc;

    public override void Update()
    {
        if (mCurrentLanguage != GlobalData.AppLanguage && VeskUI_Control.instance is not null)
            setValue();
    }

    void setValue()
    {
        mCurrentLanguage = GlobalData.AppLanguage;
        Object.Get<Label>()!.Text = isHideEtc && mCurrentLanguage > 4 ? "" : Texts.GetStringByKey(keyValue);
    }
}
