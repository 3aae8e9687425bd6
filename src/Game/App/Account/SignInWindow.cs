/*
 * Asks for a name and password and has the server check them or make a new account. Ask opens the
 * window and keeps the caller's callback. The buttons and the enter key lead to Send, which on
 * success closes with the id and name, while a refusal leaves the window open for another try.
 * Closing it by button or back key answers with empty texts.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Asks for name and password, of an account that is there or of a new one.</summary>
public sealed class SignInWindow : Component, IBackKey
{
    const string Folder = "Assets/AB_Prefab/Popup2/", Name = "SignIn";

    /// <summary>
    /// Does nothing until Ask sets the real one, which it can do only after the window has been
    /// loaded.
    /// </summary>
    Action<string, string> answer = static (_, _) => { };
    TextInput userName = null!, password = null!;
    Label trouble = null!;

    /// <param name="answer">Gets the player's id and name; both are empty when they changed their mind.</param>
    public static void Ask(Action<string, string> answer) =>
        AssetBundleMgr.LoadABPrefab(Folder, Name, Hub.UI_Root_prefab_Popup).Get<SignInWindow>()!.answer = answer;

    [Template(Folder + Name)]
    static SceneObject Build()
    {
        var window = Ui.Window(Name, 520, 500, Texts.GetAccount(0));
        var form = window.Add<SignInWindow>();
        window.CloseButton("2_X_btn", form.OnClick);
        window.Label("Hint", Texts.GetLogin(20), (0, 138), TextStyles.Soft, 440, 64);
        form.userName = window.Field("userName", Texts.GetAccount(2), (0, 66), 400, 56, PeopleRules.LongestLogin);
        form.password = window.Field("password", Texts.GetAccount(3), (0, -6), 400, 56);
        form.password.IsSecret = true;
        form.userName.Submitted = _ => TextInput.FocusOn(form.password);
        form.password.Submitted = field =>
        {
            // the key that led here from the name comes once more
            if (field.Text.Length > 0)
                form.Send(isNew: false);
        };
        form.trouble = window.Label("trouble", "", (0, -72), TextStyles.Bad with { Size = 18 }, 440, 50);
        window.Button("NewAccountBtn", Texts.GetAccount(1), (-116, -174), ButtonSkins.Sea, 216, 72).Pressed = form.OnClick;
        window.Button("SignInBtn", Texts.GetAccount(0), (116, -174), ButtonSkins.Green, 216, 72).Pressed = form.OnClick;
        return window;
    }

    public override void Start() => TextInput.FocusOn(userName);

    public override void Update()
    {
        // Tab goes from the name to the password, and from anywhere else to the name.
        if (Input.WasReleased(Key.Tab))
            TextInput.FocusOn(userName.IsFocused ? password : userName);
    }

    public bool CheckBackKey()
    {
        // The caller hears of a cancelled sign-in too, through empty texts that can't be taken for
        // an id.
        Close("", "");
        return true;
    }

    void OnClick(SceneObject button)
    {
        if (button.Name == "2_X_btn")
            CheckBackKey();
        else
            Send(isNew: button.Name == "NewAccountBtn");
    }

    void Send(bool isNew)
    {
        // Spaces around the name are dropped before its length is checked, and this trimmed name
        // is also what the caller gets. The password is taken as typed, since spaces may belong to
        // it.
        var (name, word) = (userName.Text.Trim(), password.Text);
        if (name.Length < PeopleRules.ShortestLogin || word.Length < PeopleRules.ShortestPassword)
        {
            trouble.Text = Texts.GetAccount(4);
            return;
        }
        trouble.Text = "";
        Server.Ask(this, 4101, new Json_4101 { name = name, password = word, isNew = isNew ? 1 : 0 },
            reply => Close(reply.Read<Result_4101>().data.id, name),
            reply =>
            {
                // A wrong password shows text 5 and a taken name text 6, inside the window. Other
                // refusals get the general popup. With no reply at all, neither branch runs and
                // the fields stay as they are.
                if (reply?.Code is Json_4101.WrongPassword or Json_4101.NameTaken)
                    trouble.Text = Texts.GetAccount(reply.Code == Json_4101.NameTaken ? 6 : 5);
                else if (reply is not null)
                    Popups.ShowFailed();
            });
    }

    void Close(string id, string name)
    {
        Objects.Destroy(Object);
        answer(id, name);
    }
}
