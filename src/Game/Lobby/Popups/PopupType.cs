namespace Ostrelle.Game;

/// <summary>Which buttons a general popup has.</summary>
public enum PopupType { None, OK, YesNo }
