namespace Lanternfall.Game.Paper;

/// <summary>One family of flat icons, all of which still read at 32 pixels.</summary>
public enum Icon
{
    // Finding the way
    Home,
    Back,
    Forward,
    Close,
    Menu,
    Search,
    Sliders,
    Left,
    Down,
    Up,
    Right,
    Sort,

    // Playing
    Play,
    Pause,
    Replay,
    Next,
    Skip,
    Shuffle,
    Speed,
    Rise,
    FullScreen,

    // Music
    Note,
    Tune,
    Mic,
    Headphones,
    Drum,
    Mallets,
    Sound,
    Mute,

    // Shop and riches
    Bag,
    Coin,
    Gem,
    Ticket,
    Energy,
    Gift,
    Ad,
    Tag,

    // Glory
    Cup,
    Crown,
    Rank,
    Medal,
    Star,
    Heart,
    Flame,
    Moon,

    // People
    Character,
    User,
    Friends,
    Invite,
    Chat,
    Bell,
    Share,
    Link,

    // System
    Gear,
    Help,
    Info,
    Warning,
    Language,
    Globe,
    Signal,
    Cloud,
    Display,

    // Input
    Keyboard,
    GamePad,
    Touch,
    Vibration,
    Mouse,
    Camera,
    Picture,
    Eye,
    Exit,

    // Editing
    Undo,
    Edit,
    Bin,
    Plus,
    Minus,
    Check,
    Download,
    Upload,
    Palette,

    // Time and place
    Clock,
    Calendar,
    Map,
    Flag,
    Stage,
    Book,
    Lantern,
    Lock,

    // Side games and keys
    Dice,
    Puzzle,
    Blaster,
    Ball,
    Cake,
    Target,
    Unlock,
    Key,
}
