/*
 * Collects two consents and lets the title go on. Each toggle stores its value and calls
 * CheckTermPolicy, which saves the consent and starts Finish only once both are on; Finish removes
 * the window and calls Title.ServerTimeSync.
 */
using System.Collections;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Terms of service and privacy: the title goes on when both are agreed.</summary>
public sealed class TermPolicy : Component
{
    bool bTerm, bPolicy;

    public Label term { get; set; } = null!;
    public Label policy { get; set; } = null!;
    public Label AgreeTerm { get; set; } = null!;
    public Label AgreePolicy { get; set; } = null!;
    public SceneObject goBlock { get; set; } = null!;

    public override void Start()
    {
        var texts = TextTable.Load("Data/Terms/");
        (term.Text, policy.Text) = (texts["Terms"], texts["Privacy"]);
        (AgreeTerm.Text, AgreePolicy.Text) = (texts["AgreeTerms"], texts["AgreePrivacy"]);
    }

    public void OnToggleTerm(Toggle toggle)
    {
        bTerm = toggle.Value;
        CheckTermPolicy();
    }

    public void OnTogglePolicy(Toggle toggle)
    {
        bPolicy = toggle.Value;
        CheckTermPolicy();
    }

    void CheckTermPolicy()
    {
        if (!bTerm || !bPolicy)
            return;
        // The cover goes up first: switching a toggle off and on during the wait would start
        // Finish a second time.
        goBlock.SetActive(true);
        // Title.CheckTerms reads this number and shows the window only while it is 0.
        Platform.EncryptedPreferences.SetInt("AgreeTerm", 1);
        Platform.EncryptedPreferences.Save();
        StartRoutine(Finish());
    }

    IEnumerator Finish()
    {
        yield return Wait.Seconds(0.4f);
        yield return Wait.EndOfFrame;
        Objects.DestroyNow(Object);
        Title.Instance?.ServerTimeSync();
        Player.Instance?.SetEnergyAlarm();
    }
}
